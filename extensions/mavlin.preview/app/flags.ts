import { appInfo } from '@mavlin/device';
import { settings } from '@mavlin/settings';

const parseList = (list: string) => list.split(',').map((name) => name.trim());

const PREVIEW_APPS = parseList(settings.previewApps);
const PREVISTO_APPS = parseList(settings.previstoApps);

/** Whether the host app can close and restart this app. */
export const isPrevistoApp = PREVISTO_APPS.includes(appInfo.packageId);
/** Whether this app runs inside any host app. */
export const isPreviewApp = isPrevistoApp || PREVIEW_APPS.includes(appInfo.packageId);
