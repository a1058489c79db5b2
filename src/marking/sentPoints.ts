import { type Points, writeHalfScoreFraction, writeScoreFraction } from './scoreFraction';

/** The points of an answer under the names by which the server knows them: the same in practice and in tests. */
export const sentPoints = {
  read: (points: Points) => ({ reading_id: writeScoreFraction(points) }),
  /** Words chosen for a text count for writing, too. */
  readAndWritten: (points: Points) => ({
    reading_id: writeScoreFraction(points),
    writing_score: writeScoreFraction(points),
  }),
  heard: (points: Points) => ({
    reading_id: writeScoreFraction(points),
    listening_id: writeScoreFraction(points),
  }),
  /** What is read on the way counts half. */
  heardAndRead: (points: Points) => ({
    reading_id: writeHalfScoreFraction(points),
    listening_id: writeScoreFraction(points),
  }),
};
