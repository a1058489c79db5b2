import { StyleSheet } from 'react-native';

import type { ScoreComment } from '@/api/records/score';
import type { Colors } from '@/common/palette';
import { textSize, useStyles } from '@/common/theme';
import { useAppDispatch } from '@/store';
import { deleteCommentsData, setSubCommentLikeDislike } from '@/store/scoreActions';

import { Text } from '../../basics';
import { EntryActions } from '../EntryActions';
import { EntryRow } from '../EntryRow';

/** A comment on a score. */
export function SubScoreCardItem({ item }: { item: ScoreComment }) {
  const styles = useStyles(myStyles);
  const dispatch = useAppDispatch();
  const { id, student_records_id } = item;
  return (
    <EntryRow
      isSmall
      author={item}
      aside={
        <EntryActions
          entry={item}
          onDelete={() => dispatch(deleteCommentsData({ comment_id: id, id: student_records_id }))}
          onLike={(getType) => dispatch(setSubCommentLikeDislike({ item, getType }))}
        />
      }
    >
      <Text style={styles.text}>{item.comment_name}</Text>
    </EntryRow>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({ text: { color: colors.grayShade63, fontSize: textSize.label } });
