import { StyleSheet, View } from 'react-native';

import type { DiscussionReply } from '@/api/records/forum';
import type { Colors } from '@/common/palette';
import { space, useStyles } from '@/common/theme';
import { useAppDispatch } from '@/store';
import { setSubCommentDelete, setSubCommentLikeDislike } from '@/store/forumActions';

import { ForumEntry } from './ForumEntry';
import { useForumQuestion } from './useForumQuestion';

/** A reply. What answers it stands under the same post, at the end. */
export function ForumSubCommentComponent({ items: reply }: { items: DiscussionReply }) {
  const styles = useStyles(myStyles);
  const dispatch = useAppDispatch();
  const { question_type } = useForumQuestion();
  return (
    <View style={styles.reply}>
      <ForumEntry
        isSmall
        entry={reply}
        post={reply.sub_comment_id}
        onLike={(type) => dispatch(setSubCommentLikeDislike({ item: reply, question_type, type }))}
        onDelete={() => dispatch(setSubCommentDelete({ item: reply, question_type }))}
      />
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    reply: { borderColor: colors.lightGrayColorDM1, borderTopWidth: 1, paddingTop: space.m },
  });
