import type { PayloadAction } from '@reduxjs/toolkit';

type Likeable = { id: number; hasLike: number; likeCnt: number };

/** Counts the student's like of an entry, or takes it back. An entry that is gone meanwhile is left out. */
export function setLike(entries: Likeable[] | undefined, id: number, liked: boolean) {
  const entry = entries?.find((candidate) => candidate.id === id);
  if (!entry) return;
  entry.hasLike = liked ? 1 : 0;
  entry.likeCnt += liked ? 1 : -1;
}

/** What comes twice shows once, where it stood first. */
export function distinct<Entry extends { id: number }>(entries: Entry[]): Entry[] {
  const known = new Set<number>();
  return entries.filter(({ id }) => !known.has(id) && known.add(id));
}

/** The actions of a slice that keeps comments by the id of the entry under which they stand. */
export function commentActions<Comment extends { id: number }>() {
  type State = { subCommentData: Record<string, Comment[]> };
  const append = (
    { subCommentData }: State,
    { payload: { id, subComments } }: PayloadAction<{ id: number; subComments: Comment[] }>,
  ) => {
    subCommentData[id] = distinct([...(subCommentData[id] ?? []), ...subComments]);
  };

  return {
    saveSubCommentData(state: State, { payload }: PayloadAction<State['subCommentData']>) {
      Object.assign(state.subCommentData, payload);
    },
    updateSubCommentData: append,
    addSubCommentData: append,
  };
}
