import { expo } from '../../app.json';
import type { AppInfo } from './types';

export const appInfo: Readonly<AppInfo> = { version: expo.version, packageId: expo.slug };
