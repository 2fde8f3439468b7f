import { useEffect, useEffectEvent } from 'react';
import { I18n, type AppDispatch } from '@mavlin/core';
import { Toast } from '@mavlin/ui';
import { useDispatch } from 'react-redux';
import { ext } from '../ext';
import { RepeatMode, State, TrackPlayer, type AudioTrack } from '../player';
import { updateActiveSource } from '../state';
import { useAudioBanner } from './useAudioBanner';
import { useTrackState } from './useTrackState';

type Step = () => unknown;

export interface PlayerCallbacks {
  /** Sets the active source, and then the queue. */
  onFirstPlay?: Step;
  onBeforePlay?: Step;
  onPlay?: Step;
  onPause?: Step;
  onStop?: Step;
  onError?: Step;
}

export interface TrackPlayerOptions extends PlayerCallbacks {
  track?: AudioTrack;
  isFirstPlay?: boolean;
}

/** Tells the caller what becomes of its sound. */
function usePlaybackCallbacks(
  { playback: { state, error }, isActive, playing }: ReturnType<typeof useTrackState>,
  { onPlay, onPause, onStop, onError }: PlayerCallbacks,
): void {
  const failed = useEffectEvent(() => {
    onError?.();
  });

  const played = useEffectEvent(() => {
    onPlay?.();
  });

  const rested = useEffectEvent(() => {
    void (state === State.Stopped ? onStop : onPause)?.();
  });

  useEffect(() => {
    if (error && isActive) failed();
  }, [error, isActive]);

  useEffect(() => {
    if (playing) played();
  }, [playing]);

  useEffect(() => {
    if (state === State.Stopped || state === State.Paused) rested();
  }, [state]);
}

const showPlaybackFailure = () => {
  Toast.showInfo({
    title: I18n.t(ext('playbackErrorTitle')),
    message: I18n.t(ext('playbackErrorMessage')),
  });
};

/** A play button: the first press starts a source, the others pause it and let it go on. */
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
      // Else the next press would let a source go on that has never begun.
      dispatch(updateActiveSource(null));
      console.warn('A sound could not be started.', failure);
      showPlaybackFailure();
    }
  }

  async function toggle(): Promise<void> {
    if (playing) return TrackPlayer.pause();
    await onBeforePlay?.();
    // A live stream goes on where it is now, not where it was left.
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
