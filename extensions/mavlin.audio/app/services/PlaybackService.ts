import { I18n, isWeb, type AppDispatch, type AppState, type TextKey } from '@mavlin/core';
import { Toast } from '@mavlin/ui';
import { ext } from '../ext';
import { Event, State, TrackPlayer } from '../player';
import { AUDIO_SOURCE_TYPE, getActiveSource } from '../state';

const thenPlay = (move: () => Promise<void>) => async () => {
  await move();
  await TrackPlayer.play();
};

/**
 * What the player does while no screen need be there: it obeys the lock screen, and rewinds at the
 * end of its queue.
 */
export function PlaybackService(_dispatch: AppDispatch, getState: () => AppState): void {
  const tell = (title: TextKey, message: TextKey) => {
    Toast.showInfo({ title: I18n.t(title), message: I18n.t(message) });
  };

  TrackPlayer.addEventListener(Event.RemotePause, () => TrackPlayer.pause());
  TrackPlayer.addEventListener(Event.RemoteStop, () => TrackPlayer.stop());
  TrackPlayer.addEventListener(Event.RemotePlay, () => TrackPlayer.play());
  TrackPlayer.addEventListener(
    Event.RemoteNext,
    thenPlay(() => TrackPlayer.skipToNext()),
  );
  TrackPlayer.addEventListener(
    Event.RemotePrevious,
    thenPlay(() => TrackPlayer.skipToPrevious()),
  );
  TrackPlayer.addEventListener(Event.RemoteJumpForward, ({ interval }) =>
    thenPlay(() => TrackPlayer.seekBy(interval))(),
  );
  TrackPlayer.addEventListener(Event.RemoteJumpBackward, ({ interval }) =>
    thenPlay(() => TrackPlayer.seekBy(-interval))(),
  );
  TrackPlayer.addEventListener(Event.RemoteSeek, ({ position }) =>
    thenPlay(() => TrackPlayer.seekTo(position))(),
  );

  TrackPlayer.addEventListener(Event.PlaybackError, () => {
    tell(ext('playbackErrorTitle'), ext('playbackErrorMessage'));
  });

  TrackPlayer.addEventListener(Event.PlaybackState, async ({ state }) => {
    if (state !== State.Ended) return;
    if (!isWeb) {
      await TrackPlayer.skip(0);
      await TrackPlayer.pause();
    }

    if (getActiveSource(getState())?.type === AUDIO_SOURCE_TYPE.PLAYLIST) {
      tell(ext('queueFinishedToastTitle'), ext('queueFinishedToastMessage'));
    }
  });
}
