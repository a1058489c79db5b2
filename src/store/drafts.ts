import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A photo that the student has attached. */
export type PhotoAttachment = {
  /** Where it lies on the phone. */
  path: string;
  type: string;
  fileName: string;
};

/** What stands in an editor. */
export type Draft = {
  commentInput: string;
  selectedImagePath: PhotoAttachment[];
  /** Of a post: 3 forum, 2 error, 1 new question. */
  getCommentType?: number;
};

/** What could not be sent, by the place where it belongs: the editor there opens again with it. */
export const Drafts = createSlice({
  name: 'drafts',
  initialState: {} as Record<string, Draft>,
  reducers: {
    keepDraft(state, { payload }: PayloadAction<{ place: string; draft: Draft }>) {
      state[payload.place] = payload.draft;
    },
    dropDraft(state, { payload: place }: PayloadAction<string>) {
      delete state[place];
    },
  },
});
