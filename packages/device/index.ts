// One small module for each thing the phone can do. Where a browser needs another way, `<module>.web.ts` stands beside it.
export * from './appInfo';
export * from './appState';
export * from './backgroundTimer';
export * from './colorScheme';
export * from './layoutAnimation';
export * from './leave';
export * from './media';
export * from './nativeAnimations';
export * from './permissions';
export * from './platform';
export * from './position';
export * from './restart';
export * from './splashScreen';
export * from './storage';
export * from './windowSize';
