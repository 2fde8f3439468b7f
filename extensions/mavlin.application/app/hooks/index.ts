export * from './useFileCompression';
export * from './useIsForeground';
export * from './useModalNavigation';
export * from './usePreviousValue';
export * from './useTimer';
