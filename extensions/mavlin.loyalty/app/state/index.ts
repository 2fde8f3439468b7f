export * from './reducer';
export * from './schemas';
export * from './selectors';
export type * from './types';
export { findSameSale, forgetUnanswered, keepUnanswered, isUnanswered } from './unanswered';
