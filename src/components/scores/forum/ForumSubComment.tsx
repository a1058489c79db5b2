import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { type DiscussionComment, discussionReplyPage } from '@/api/records/forum';
import { emitEvents, useAppEvent } from '@/common/events';
import { useAppDispatch, useAppSelector } from '@/store';
import { Forum } from '@/store/forum';

import { SubEntries } from '../SubEntries';
import { ForumSubCommentComponent } from './ForumSubCommentComponent';
import { useForumQuestion } from './useForumQuestion';

/** The replies to a post. */
export function ForumSubComment({ items: { id, hasComment } }: { items: DiscussionComment }) {
  const question = useForumQuestion();
  const dispatch = useAppDispatch();
  const replies = useAppSelector((state) => state.Forum.subCommentData[id]);
  const written = useAppSelector((state) => state.Forum.writtenSubComments);
  const isMore = useAppSelector((state) => state.Forum.moreSubComments[id]);
  const [isSaving, setSaving] = useState(false);

  useAppEvent(emitEvents.forumCommentSkeleton, (saving) => {
    if ('id' in saving && saving.id === id) setSaving(saving.type === 'subCommentStart');
  });

  return (
    <View style={styles.replies}>
      <SubEntries
        rows={replies}
        written={written}
        isAny={hasComment > 0}
        isMore={isMore}
        isSaving={isSaving}
        ask={async (page, tell) => {
          const answer = await ask(
            EndPoints.getDiscussionCommentList,
            { page, pageSize: 3, ...question, discussion_id: id },
            { read: discussionReplyPage, codes: 'any', how: 'form', tell },
          );
          return answer?.data.result;
        }}
        keep={(page) => dispatch(Forum.actions.updateSubCommentData({ id, ...page }))}
      >
        {(reply) => <ForumSubCommentComponent items={reply} />}
      </SubEntries>
    </View>
  );
}

const styles = StyleSheet.create({ replies: { alignSelf: 'flex-end', width: '90%' } });
