export * from './buildConfig';
export * from './builtInConfiguration';
export * from './checkConfiguration';
export * from './types';
