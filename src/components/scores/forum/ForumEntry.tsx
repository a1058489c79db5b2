import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DiscussionComment, DiscussionReply } from '@/api/records/forum';
import type { Colors } from '@/common/palette';
import { space, textSize, useStyles } from '@/common/theme';
import { useAppDispatch } from '@/store';
import { addNewSubComment } from '@/store/forumActions';

import { ScrollView, Text } from '../../basics';
import { SliderList } from '../../photos/SliderList';
import { freeze, useTaskType } from '../../taskType';
import { CommentModal } from '../editors/CommentModal';
import { useEditor } from '../editors/useEditor';
import { EntryActions } from '../EntryActions';
import { EntryRow } from '../EntryRow';
import { writtenAt } from './dates';
import { useForumQuestion } from './useForumQuestion';

type Props = {
  entry: DiscussionComment | DiscussionReply;
  /** The post under which replies to the entry stand. */
  post: number;
  isSmall?: boolean;
  /** At the right end of the author's name. */
  aside?: ReactNode;
  /** Between the author and the text. */
  children?: ReactNode;
  onLike(type: 'like' | 'unlike'): unknown;
  onDelete(): unknown;
};

/** What posts and replies have in common. */
export function ForumEntry({ entry, post, children, onLike, onDelete, ...row }: Props) {
  const styles = useStyles(myStyles);
  const dispatch = useAppDispatch();
  const question = useForumQuestion();
  const task = useTaskType();
  const { open, close, submit, ...editor } = useEditor(
    `reply/${entry.id}`,
    ({ commentInput, selectedImagePath }) =>
      dispatch(
        addNewSubComment({
          ...question,
          comment: commentInput,
          selectedImagePath,
          main_comment_id: entry.id,
          sub_comment_id: post,
        }),
      ),
  );
  const { comment_content, comment_image_arr: photos } = entry;

  return (
    <EntryRow {...row} author={entry}>
      {children}
      {comment_content !== '' && <Text style={styles.text}>{comment_content}</Text>}
      {photos.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.photos}>
          {photos.map((photo, place) => (
            <SliderList
              key={photo}
              getItem={photo}
              index={place}
              arrayImage={photos}
              onOpen={() => freeze(task)}
            />
          ))}
        </ScrollView>
      )}
      <View style={styles.foot}>
        <Text style={styles.time}>{writtenAt(entry.date_created)}</Text>
        <EntryActions
          entry={entry}
          onDelete={onDelete}
          onReply={open}
          onLike={onLike}
          style={styles.actions}
        />
      </View>
      <CommentModal
        {...editor}
        isAttachment
        onRequestClose={close}
        onPressSave={(commentInput, selectedImagePath) =>
          submit({ commentInput, selectedImagePath })
        }
      />
    </EntryRow>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    text: { fontSize: textSize.label, lineHeight: 20 },
    foot: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', marginTop: -space.s },
    photos: { marginLeft: -space.s },
    time: {
      color: colors.grayShade63,
      fontSize: textSize.small,
      marginRight: space.s,
      paddingVertical: space.s,
    },
    actions: { marginLeft: 'auto', marginVertical: 0 },
  });
