import { applicationId, nativeApplicationVersion } from 'expo-application';

export interface AppInfo {
  /** The version of the installed app, as the store shows it. */
  version: string;
  /** The name under which the phone knows the app. */
  packageId: string;
}

export const appInfo: Readonly<AppInfo> = { version: nativeApplicationVersion ?? '', packageId: applicationId ?? '' };
