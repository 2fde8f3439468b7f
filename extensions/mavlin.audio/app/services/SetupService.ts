import { TrackPlayer, type PlayerOptions } from '../player';

let isSetUp = false;

export const SetupService = {
  /** Sets up the player on the first call. Call it before playing anything. */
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
