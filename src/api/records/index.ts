/** What the back-end sends, described once: the sandbox answers with the same types. */
export * from './analytics';
export * from './announcement';
export * from './builder';
export * from './forum';
export * from './home';
export * from './mocktest';
export * from './mockTestResult';
export * from './playlist';
export * from './question';
export * from './score';
export * from './session';
export * from './statistics';
export * from './study';
export * from '@/common/student';
