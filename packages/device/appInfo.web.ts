import { expo } from '../../app.json';
import type { AppInfo } from './types';

export const appInfo: Readonly<AppInfo> = {
  name: expo.name,
  version: expo.version,
  packageId: expo.android.package,
};
