// One small module for each thing the phone can do. Where a browser needs another way, `<module>.web.ts` stands beside it.
export * from './appState';
export * from './backgroundTimer';
export * from './nativeAnimations';
export * from './platform';
export * from './storage';
export * from './windowSize';
