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

/** Comments by the id of the entry under which they stand. */
export type Comments<Comment> = {
  subCommentData: Record<string, Comment[]>;
  /** Just written by the student: they stand last, though the server may have others before them. */
  writtenSubComments: number[];
  /** Whether the server has more. Nothing is known before the first page. */
  moreSubComments: Record<string, boolean>;
};

export const noComments = { subCommentData: {}, writtenSubComments: [], moreSubComments: {} };

/** The actions of a slice that keeps comments. */
export function commentActions<Comment extends { id: number }>() {
  type State = Comments<Comment>;
  type Added = { id: number; subComments: Comment[] };

  return {
    saveSubCommentData(state: State, { payload }: PayloadAction<Record<string, Comment[]>>) {
      Object.assign(state.subCommentData, payload);
    },

    /** The next page has come. */
    updateSubCommentData(
      { subCommentData, writtenSubComments, moreSubComments }: State,
      { payload: { id, subComments, isMore = false } }: PayloadAction<Added & { isMore?: boolean }>,
    ) {
      const known = subCommentData[id] ?? [];
      const written = known.filter((comment) => writtenSubComments.includes(comment.id));
      const loaded = known.filter((comment) => !written.includes(comment));
      subCommentData[id] = distinct([...loaded, ...subComments, ...written]);
      moreSubComments[id] = isMore;
    },

    /** The student has written them. */
    addSubCommentData(
      { subCommentData, writtenSubComments }: State,
      { payload: { id, subComments } }: PayloadAction<Added>,
    ) {
      subCommentData[id] = distinct([...(subCommentData[id] ?? []), ...subComments]);
      writtenSubComments.push(...subComments.map((comment) => comment.id));
    },
  };
}
