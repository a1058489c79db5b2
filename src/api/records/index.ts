/** What the back-end sends, described once: the sandbox answers with the same types. */
export * from './student';
