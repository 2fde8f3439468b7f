export * from './reducer';
export * from './schemas';
export * from './selectors';
export type * from './types';
export { findSameSale, forgetUnanswered, wasSent, keepUnanswered } from './unanswered';
