export * from './buildConfig';
export * from './configuration';
export * from './types';
