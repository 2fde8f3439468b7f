import type { RestoreAction } from '@mavlin/core';
import { isRecord } from '@mavlin/values';
import { ext } from '../ext';
import type { SocialState } from './types';

/**
 * A part of this slice as it was saved on the device. It is not validated, so its type is unknown.
 */
export function savedPart({ payload }: RestoreAction, name: keyof SocialState): unknown {
  const slice = payload[ext()];
  return isRecord(slice) ? slice[name] : undefined;
}
