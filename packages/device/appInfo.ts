import { applicationId, nativeApplicationVersion } from 'expo-application';
import type { AppInfo } from './types';

export const appInfo: Readonly<AppInfo> = {
  version: nativeApplicationVersion ?? '',
  packageId: applicationId ?? '',
};
