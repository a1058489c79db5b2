import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ScoreComment, ScoreRecord } from '@/api/records';

import { commentActions, type Comments, distinct, noComments, setLike } from './comments';
import { merge } from './merge';

export type MyScoreState = Comments<ScoreComment> & {
  /** The student's own scores of the open question, newest first. */
  myScoreList: ScoreRecord[];
  moreAvailableMScore: boolean;
  isApiCallInitiallyMyScore: boolean;
  /** Everybody's scores of the open question. */
  communityScoreData: ScoreRecord[];
  moreAvailableCScore: boolean;
  isApiCallInitiallyCommunityScore: boolean;
  /** Only scores above this number show; all of them when empty. */
  communityScoreFilterType: '' | '79' | '65' | '50' | '35';
};

const initialState: MyScoreState = {
  ...noComments,
  myScoreList: [],
  moreAvailableMScore: false,
  isApiCallInitiallyMyScore: false,
  communityScoreData: [],
  moreAvailableCScore: false,
  isApiCallInitiallyCommunityScore: false,
  communityScoreFilterType: '',
};

const isAdmitted = (score: ScoreRecord | undefined, filter: string) =>
  score !== undefined && (filter === '' || Number(score.speaking_score) > Number(filter));

/** The student's and the community's scores of the open question. */
export const MyScore = createSlice({
  name: 'myScore',
  initialState,
  reducers: {
    ...commentActions<ScoreComment>(),
    updateMyScoreList: merge<MyScoreState>,

    clearScoreList: () => initialState,

    /** A new score leads the student's list, and the community's when that is loaded and its filter admits it. */
    updateMyScoreData(state, { payload: scores }: PayloadAction<ScoreRecord[]>) {
      state.myScoreList = distinct([...scores, ...state.myScoreList]);
      if (
        state.isApiCallInitiallyCommunityScore &&
        isAdmitted(scores[0], state.communityScoreFilterType)
      )
        state.communityScoreData = distinct([...scores, ...state.communityScoreData]);
    },

    /** The student deleted a score. */
    updateMyScoreArray(state, { payload }: PayloadAction<{ id: number }>) {
      const isLeft = ({ id }: ScoreRecord) => id !== payload.id;
      state.myScoreList = state.myScoreList.filter(isLeft);
      if (state.isApiCallInitiallyCommunityScore)
        state.communityScoreData = state.communityScoreData.filter(isLeft);
    },

    updateScoreLikeUnlike(
      state,
      { payload: { id, type } }: PayloadAction<{ id: number; type: string }>,
    ) {
      setLike(state.myScoreList, id, type === 'like');
      if (state.isApiCallInitiallyCommunityScore)
        setLike(state.communityScoreData, id, type === 'like');
    },

    /** Turns the like of a comment round, whatever was asked for. */
    updateSubScoreLikeUnlike(
      state,
      { payload }: PayloadAction<{ student_records_id: number; id: number; type?: string }>,
    ) {
      const comments = state.subCommentData[payload.student_records_id];
      const comment = comments?.find(({ id }) => id === payload.id);
      setLike(comments, payload.id, !comment?.hasLike);
    },
  },
});
