import { appInfo } from '@mavlin/device';

const names = (list: string) => list.split(',').map((name) => name.trim());

const PREVIEW_APPS = names(
  process.env.EXPO_PUBLIC_PREVIEW_APPS ?? 'com.mavlin.preview,com.mavlin.preview.beta',
);

const PREVISTO_APPS = names(
  process.env.EXPO_PUBLIC_PREVISTO_APPS ?? 'com.mavlin.previsto,com.mavlin.previsto.beta',
);

/** Whether the app runs inside the one that can close it and start it again. */
export const isPrevistoApp = PREVISTO_APPS.includes(appInfo.packageId);
/** Whether it runs inside any app that shows others before they are published. */
export const isPreviewApp = isPrevistoApp || PREVIEW_APPS.includes(appInfo.packageId);
