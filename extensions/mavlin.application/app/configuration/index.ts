export * from './buildConfig';
export * from './checkConfiguration';
export * from './configuration';
export * from './services';
export * from './types';
