import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { DiscussionComment, DiscussionReply } from '@/api/records';

import { commentActions, setLike } from './comments';
import { merge } from './merge';

/** A post with the replies that were loaded with it. */
export type ForumPost = DiscussionComment & {
  disCommentMainList?: DiscussionReply[];
  disPageCount?: number;
  disMoreAvailable?: boolean;
};

export type ForumState = {
  /** The posts under the open question, newest first. */
  forumMainList: ForumPost[];
  currentPage: number;
  moreAvailable: boolean;
  /** 0 while no forum is loaded. */
  question_id: number;
  question_type: string;
  /** The replies by post. */
  subCommentData: Record<string, DiscussionReply[]>;
  isApiCallInitiallyForum: boolean;
  isApiCallInitiallyForumSubComment: boolean;
};

const initialState: ForumState = {
  forumMainList: [],
  currentPage: 1,
  moreAvailable: true,
  question_id: 0,
  question_type: '',
  subCommentData: {},
  isApiCallInitiallyForum: false,
  isApiCallInitiallyForumSubComment: false,
};

/** The discussion under the open question. */
export const Forum = createSlice({
  name: 'forum',
  initialState,
  reducers: {
    ...commentActions<DiscussionReply>(),
    updateForumList: merge<ForumState>,
    clearForumList: () => initialState,

    /** A report from the exam makes a post. A forum that was not opened yet will load it. */
    updateForumAppearedComment(state, { payload }: PayloadAction<ForumPost[]>) {
      if (state.isApiCallInitiallyForum) state.forumMainList.unshift(...payload);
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
