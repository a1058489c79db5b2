export * from '../common/read.ts'; // the sandbox, too, comes in by this door
