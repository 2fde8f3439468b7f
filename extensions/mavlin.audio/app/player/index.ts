export * from './playerHooks';
export * from './TrackPlayer';
export * from './types';
