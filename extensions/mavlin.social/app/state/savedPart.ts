import type { RestoreAction } from '@mavlin/core';
import { isRecord } from '@mavlin/values';
import { ext } from '../ext';
import type { SocialState } from './types';

/** A part of this slice as it comes back from the device: anything may lie there. */
export function savedPart({ payload }: RestoreAction, name: keyof SocialState): unknown {
  const slice = payload[ext()];
  return isRecord(slice) ? slice[name] : undefined;
}
