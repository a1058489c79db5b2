import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { type ScoreComment, scoreComment } from '@/api/records/score';
import { Emitter, emitEvents } from '@/common/events';
import { requireOnline } from '@/common/utility/device';

import type { AppDispatch, RootState } from '.';
import { changeOnServer } from './changeOnServer';
import { MyScore } from './myScore';

/*
 * What a student does to scores and their comments. The screens change once the server has agreed; each action
 * tells whether it has.
 */
const { addSubCommentData, saveSubCommentData, updateMyScoreArray, ...likes } = MyScore.actions;

type Like = 'like' | 'unlike';

export const deleteMyScoreData =
  ({ sub_category, id }: { sub_category: string; id: number }) =>
  async (dispatch: AppDispatch) => {
    const fields = { sub_category, id, action: 'delete' };
    const isDone = await changeOnServer(EndPoints.deleteScore, fields);
    if (isDone) dispatch(updateMyScoreArray({ id }));
    return isDone;
  };

type NewComment = { student_record_id: number; sub_category: string; comment: string };

/** The comments of the score show a placeholder meanwhile; the app is not covered. */
export const addScoreCommentData =
  ({ student_record_id, sub_category, comment }: NewComment) =>
  async (dispatch: AppDispatch) => {
    if (!(await requireOnline())) return false;
    Emitter.emit(emitEvents.subCommentSkeleton, { type: 'start', student_record_id });
    const answer = await ask(
      EndPoints.doComment,
      { student_record_id, sub_category, comment },
      { read: scoreComment, how: 'form', tell: 'always' },
    );
    if (answer) dispatch(addSubCommentData({ id: student_record_id, subComments: [answer.data] }));
    Emitter.emit(emitEvents.subCommentSkeleton, { type: 'stop', student_record_id });
    return answer !== undefined;
  };

type ScoreLike = {
  sub_category_id: number;
  student_record_id: number;
  category: string;
  type: Like;
};

export const setDoScoreLikeUnlike =
  ({ sub_category_id, student_record_id, category, type }: ScoreLike) =>
  async (dispatch: AppDispatch) => {
    const fields = { sub_category_id, student_record_id, category, type };
    const isDone = await changeOnServer(EndPoints.doScoreLikeUnlike, fields, { how: 'form' });
    if (isDone) dispatch(likes.updateScoreLikeUnlike({ id: student_record_id, type }));
    return isDone;
  };

export const setSubCommentLikeDislike =
  ({ item, getType }: { item: ScoreComment; getType: Like }) =>
  async (dispatch: AppDispatch) => {
    const { id, student_records_id } = item;
    const isDone = await changeOnServer(EndPoints.doCommentLikeUnlike, { id, type: getType });
    if (isDone) dispatch(likes.updateSubScoreLikeUnlike({ id, student_records_id }));
    return isDone;
  };

/** `id` is the score under which the comment stands. */
export const deleteCommentsData =
  ({ comment_id, id }: { comment_id: number; id: number }) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const isDone = await changeOnServer(EndPoints.deleteComment, { comment_id });
    if (isDone) {
      const comments = getState().MyScore.subCommentData[id] ?? [];
      const left = comments.filter((comment) => comment.id !== comment_id);
      dispatch(saveSubCommentData({ [id]: left }));
    }
    return isDone;
  };
