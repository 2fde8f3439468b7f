export * from './actions';
export * from './constants';
export { ofUser } from './ofUser';
export * from './reducer';
export * from './selectors';
export type * from './types';
