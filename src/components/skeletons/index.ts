/** Grey shapes that stand for rows and panels while their data loads. */
export * from './lists';
export * from './analytics';
