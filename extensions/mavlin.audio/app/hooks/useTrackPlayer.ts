import { useEffect, useEffectEvent } from 'react';
import { I18n, type AppDispatch } from '@mavlin/core';
import { Toast } from '@mavlin/ui';
import { useDispatch } from 'react-redux';
import { ext } from '../ext';
import { RepeatMode, State, TrackPlayer, type AudioTrack } from '../player';
import { updateActiveSource } from '../state';
import { useAudioBanner } from './useAudioBanner';
import { useTrackState } from './useTrackState';

type Callback = () => unknown;

export interface PlayerCallbacks {
  /** Called when a source is started. Has to set the active source, and then the queue. */
  onFirstPlay?: Callback;
  onBeforePlay?: Callback;
  onPlay?: Callback;
  onPause?: Callback;
  onStop?: Callback;
  onError?: Callback;
}

export interface TrackPlayerOptions extends PlayerCallbacks {
  track?: AudioTrack;
  isFirstPlay?: boolean;
}

/** Calls `onPlay`, `onPause`, `onStop` and `onError` when the state of the player changes. */
function usePlaybackCallbacks(
  { playback: { state, error }, isActive, playing }: ReturnType<typeof useTrackState>,
  { onPlay, onPause, onStop, onError }: PlayerCallbacks,
): void {
  const handleError = useEffectEvent(() => {
    onError?.();
  });

  const handlePlay = useEffectEvent(() => {
    onPlay?.();
  });

  const handlePauseOrStop = useEffectEvent(() => {
    void (state === State.Stopped ? onStop : onPause)?.();
  });

  useEffect(() => {
    if (error && isActive) handleError();
  }, [error, isActive]);

  useEffect(() => {
    if (playing) handlePlay();
  }, [playing]);

  useEffect(() => {
    if (state === State.Stopped || state === State.Paused) handlePauseOrStop();
  }, [state]);
}

const showPlaybackFailure = () => {
  Toast.showInfo({
    title: I18n.t(ext('playbackErrorTitle')),
    message: I18n.t(ext('playbackErrorMessage')),
  });
};

/**
 * The state and the handlers of a play button. With `isFirstPlay` a press starts a new source, else
 * it pauses or resumes the current one.
 */
export function useTrackPlayer({
  track,
  isFirstPlay = false,
  onFirstPlay,
  onBeforePlay,
  ...callbacks
}: TrackPlayerOptions = {}) {
  const dispatch = useDispatch<AppDispatch>();
  const banner = useAudioBanner();
  const trackState = useTrackState({ track });
  const { playing } = trackState;
  usePlaybackCallbacks(trackState, callbacks);

  const showAudioBanner = () => {
    if (!banner.isShown) banner.show();
  };

  async function start(): Promise<void> {
    if (track?.isLiveStream) await TrackPlayer.setRate(1);
    await TrackPlayer.setRepeatMode(RepeatMode.Off);
    try {
      await onFirstPlay?.();
      await onBeforePlay?.();
      await TrackPlayer.play();
      showAudioBanner();
    } catch (failure) {
      // Otherwise the next press would try to resume a source that has never started.
      dispatch(updateActiveSource(null));
      console.warn('A sound could not be started.', failure);
      showPlaybackFailure();
    }
  }

  async function toggle(): Promise<void> {
    if (playing) return TrackPlayer.pause();
    await onBeforePlay?.();
    // A live stream resumes at its latest moment, not where it was paused.
    if (track?.isLiveStream) await TrackPlayer.seekTo((await TrackPlayer.getProgress()).buffered);
    return TrackPlayer.play();
  }

  return {
    onPlaybackButtonPress: () => (isFirstPlay ? start() : toggle()),
    onSeekComplete: async (seconds: number) => {
      await TrackPlayer.seekTo(seconds);
      await TrackPlayer.play();
    },
    playing,
    showAudioBanner,
  };
}
