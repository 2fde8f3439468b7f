import { applicationId, applicationName, nativeApplicationVersion } from 'expo-application';
import type { AppInfo } from './types';

export const appInfo: Readonly<AppInfo> = {
  name: applicationName ?? '',
  version: nativeApplicationVersion ?? '',
  packageId: applicationId ?? '',
};
