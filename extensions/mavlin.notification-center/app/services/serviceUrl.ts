import type { AppState } from '@mavlin/core';
import { getAppId, getExtensionServiceUrl } from 'mavlin.application';
import { ext } from '../ext';

/** The base URL of the notification service, or of its part that manages topics. */
export function getServiceUrl(
  state: AppState,
  part: 'notifications' | 'firebase' = 'notifications',
): string {
  const url = getExtensionServiceUrl(state, ext(), 'cms');
  if (!url) throw new Error('The configuration names no notification service.');
  return `${url}/${getAppId()}/${part}`;
}
