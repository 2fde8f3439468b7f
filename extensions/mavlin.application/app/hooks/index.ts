export * from './useFileCompression';
export * from './useIsForeground';
export * from './useModalNavigation';
export * from './useOneAtATime';
export * from './usePreviousValue';
export * from './useTimer';
