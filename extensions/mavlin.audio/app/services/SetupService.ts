import { TrackPlayer, type PlayerOptions } from '../player';

let isSetUp = false;

export const SetupService = {
  /** Gets the player ready, once. It is called by whatever could play something. */
  async register(): Promise<void> {
    if (isSetUp) return;
    isSetUp = true;
    try {
      await TrackPlayer.setupPlayer({ autoHandleInterruptions: true });
    } catch (error) {
      isSetUp = false;
      console.warn('The audio player could not be set up.', error);
    }
  },
  updateOptions: (options: PlayerOptions): Promise<void> => TrackPlayer.updateOptions(options),
};
