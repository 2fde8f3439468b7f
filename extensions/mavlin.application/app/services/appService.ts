import type { App } from '@mavlin/core';
import { buildConfig } from '../configuration';

let launched: App['props'] | undefined;

export const rememberLaunch = (app: App): void => {
  launched = app.props;
};

/** The app id of every service path: the one the app was launched with, else the build's own. */
export function getAppId(): string | number {
  if (!launched) console.warn('You called getAppId before appWillMount has finished.');
  return launched?.appId || buildConfig.appId;
}

/** An address of the platform's app service. */
export const resolveAppEndpoint = (path = '', appId: string | number = ''): string =>
  `https://${buildConfig.serverApiEndpoint}/v1/apps/${appId}/${path}`;
