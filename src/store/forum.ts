import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { DiscussionComment, DiscussionReply } from '@/api/records/forum';

import { commentActions, type Comments, distinct, noComments, setLike } from './comments';
import { merge } from './merge';

export type ForumState = Comments<DiscussionReply> & {
  /** The posts under the open question, newest first. */
  forumMainList: DiscussionComment[];
  /** The page of posts that came last. */
  currentPage: number;
  moreAvailable: boolean;
  /** Whose forum is loaded; 0 for none. */
  question_id: number;
  question_type: string;
  isApiCallInitiallyForum: boolean;
  isApiCallInitiallyForumSubComment: boolean;
};

const initialState: ForumState = {
  ...noComments,
  forumMainList: [],
  currentPage: 1,
  moreAvailable: true,
  question_id: 0,
  question_type: '',
  isApiCallInitiallyForum: false,
  isApiCallInitiallyForumSubComment: false,
};

const subComments = commentActions<DiscussionReply>();

/** The discussion under the open question. */
export const Forum = createSlice({
  name: 'forum',
  initialState,
  reducers: {
    ...subComments,
    updateForumList: merge<ForumState>,
    updateSubCommentData(state, page: Parameters<typeof subComments.updateSubCommentData>[1]) {
      subComments.updateSubCommentData(state, page);
      state.isApiCallInitiallyForumSubComment = true;
    },
    clearForumList: () => initialState,

    /** A report from the exam makes a post. A forum that was not opened yet will load it. */
    updateForumAppearedComment(state, { payload }: PayloadAction<DiscussionComment[]>) {
      if (!state.isApiCallInitiallyForum) return;
      state.forumMainList = distinct([...payload, ...state.forumMainList]);
    },

    /** `id` is that of the report, which its posts refer to. */
    updateDeleteAppearComments(state, { payload }: PayloadAction<{ id: number }>) {
      if (!state.isApiCallInitiallyForum) return;
      state.forumMainList = state.forumMainList.filter((post) => post.reference_id !== payload.id);
    },

    updateMainCommentLikeUnlike(
      state,
      { payload: { id, type } }: PayloadAction<{ id: number; type: string }>,
    ) {
      setLike(state.forumMainList, id, type === 'like');
    },

    updateMainCommentDelete(state, { payload }: PayloadAction<{ id: number }>) {
      state.forumMainList = state.forumMainList.filter((post) => post.id !== payload.id);
    },

    /** `sub_comment_id` is the post, `id` the reply. */
    updateSubCommentLikeDislike(
      state,
      { payload }: PayloadAction<{ sub_comment_id: number; id: number; type: string }>,
    ) {
      const { sub_comment_id, id, type } = payload;
      setLike(state.subCommentData[sub_comment_id], id, type === 'like');
    },
  },
});
