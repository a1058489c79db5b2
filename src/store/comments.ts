import type { PayloadAction } from '@reduxjs/toolkit';

type Likeable = { id: number; hasLike: number; likeCnt: number };

/** Counts the student's like of an entry, or takes it back. An entry that is gone meanwhile is left out. */
export function setLike(entries: Likeable[] | undefined, id: number, liked: boolean) {
  const entry = entries?.find((candidate) => candidate.id === id);
  if (!entry) return;
  entry.hasLike = liked ? 1 : 0;
  entry.likeCnt += liked ? 1 : -1;
}

/** The actions of a slice that keeps comments by the id of the entry under which they stand. */
export function commentActions<Comment>() {
  type State = { subCommentData: Record<string, Comment[]> };
  const append = (
    { subCommentData }: State,
    { payload: { id, subComments } }: PayloadAction<{ id: number; subComments: Comment[] }>,
  ) => {
    subCommentData[id] = [...(subCommentData[id] ?? []), ...subComments];
  };

  return {
    saveSubCommentData(state: State, { payload }: PayloadAction<State['subCommentData']>) {
      Object.assign(state.subCommentData, payload);
    },
    updateSubCommentData: append,
    addSubCommentData: append,
  };
}
