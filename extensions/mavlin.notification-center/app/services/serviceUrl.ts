import type { AppState } from '@mavlin/core';
import { getAppId, getExtensionServiceUrl } from 'mavlin.application';
import { ext } from '../ext';

/** Where the platform keeps what this extension works with. */
export function getServiceUrl(
  state: AppState,
  part: 'notifications' | 'firebase' = 'notifications',
): string {
  const address = getExtensionServiceUrl(state, ext(), 'cms');
  if (!address) throw new Error('The configuration names no notification service.');
  return `${address}/${getAppId()}/${part}`;
}
