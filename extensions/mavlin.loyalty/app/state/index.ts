export * from './reducer';
export * from './schemas';
export * from './selectors';
export type * from './types';
export { forgetUnanswered, getUnanswered, keepUnanswered } from './unanswered';
