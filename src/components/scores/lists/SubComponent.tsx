import { useState } from 'react';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { scoreCommentPage, type ScoreRecord } from '@/api/records/score';
import { emitEvents, useAppEvent } from '@/common/events';
import { useAppDispatch, useAppSelector } from '@/store';
import { MyScore } from '@/store/myScore';

import { useTaskType } from '../../taskType';
import { SubEntries } from '../SubEntries';
import { SubScoreCardItem } from './SubScoreCardItem';

/** What students say about a score. */
export function SubComponent({ item: { id, hasComment } }: { item: ScoreRecord }) {
  const { sub_category } = useTaskType();
  const dispatch = useAppDispatch();
  const comments = useAppSelector((state) => state.MyScore.subCommentData[id]);
  const written = useAppSelector((state) => state.MyScore.writtenSubComments);
  const isMore = useAppSelector((state) => state.MyScore.moreSubComments[id]);
  const [isSaving, setSaving] = useState(false);

  useAppEvent(emitEvents.subCommentSkeleton, ({ type, student_record_id }) => {
    if (student_record_id === id) setSaving(type === 'start');
  });

  return (
    <SubEntries
      rows={comments}
      written={written}
      isAny={hasComment > 0}
      isMore={isMore}
      isSaving={isSaving}
      ask={async (page, tell) => {
        const answer = await ask(
          EndPoints.fetchComments,
          { sub_category, student_record_id: id, page },
          { read: scoreCommentPage, codes: 'any', how: 'form', tell },
        );
        return answer?.data.list;
      }}
      keep={(page) => dispatch(MyScore.actions.updateSubCommentData({ id, ...page }))}
    >
      {(comment) => <SubScoreCardItem item={comment} />}
    </SubEntries>
  );
}
