import { appInfo } from '@mavlin/device';
import { settings } from '@mavlin/settings';

const names = (list: string) => list.split(',').map((name) => name.trim());

const PREVIEW_APPS = names(settings.previewApps);
const PREVISTO_APPS = names(settings.previstoApps);

/** Whether the app runs inside the one that can close it and start it again. */
export const isPrevistoApp = PREVISTO_APPS.includes(appInfo.packageId);
/** Whether it runs inside any app that shows others before they are published. */
export const isPreviewApp = isPrevistoApp || PREVIEW_APPS.includes(appInfo.packageId);
