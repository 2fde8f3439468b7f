import type { AppDispatch } from '@mavlin/core';
import { TrackPlayer } from '../player';
import { updateActiveSource } from '../state';

/**
 * Stops the sound and clears the source, so that the next press on a play button starts it anew.
 */
export async function closePlayer(dispatch: AppDispatch): Promise<void> {
  dispatch(updateActiveSource(null));
  await TrackPlayer.reset();
}
