import { buildConfig } from '../configuration';

export const isRelease = (): boolean => buildConfig.release;
export const isProduction = (): boolean => buildConfig.production;
export const isDevelopment = (): boolean => false;
