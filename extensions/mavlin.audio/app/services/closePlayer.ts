import type { AppDispatch } from '@mavlin/core';
import { TrackPlayer } from '../player';
import { updateActiveSource } from '../state';

/** Nothing plays any more, and the next press on any play button begins anew. */
export async function closePlayer(dispatch: AppDispatch): Promise<void> {
  dispatch(updateActiveSource(null));
  await TrackPlayer.reset();
}
