import { useEvent } from 'expo';
import { useVideoPlayer, VideoView, type VideoPlayer as Player } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { platform } from './platform';
import type { VideoPlayerProps } from './types';

let fullScreen = false;

/** While a video fills the screen, Android reports the app as being in the background. */
export const isVideoFullScreen = (): boolean => fullScreen;

const enterFullScreen = (player: Player) => {
  fullScreen = true;
  // Android's controls have no button that turns the sound on.
  if (platform === 'android') player.muted = false;
};

const onFullscreenExit = () => {
  fullScreen = false;
};

/** Plays a video at once, with the controls of the phone. */
export function VideoPlayer({ uri, muted = false, isInFront, onError }: VideoPlayerProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.muted = muted;
    // By default an iPhone stops the music of other apps even for a muted video.
    created.audioMixingMode = 'auto';
    created.play();
  });

  useEffect(() => {
    if (!isInFront && !player.muted) player.pause();
  }, [isInFront, player]);

  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const reportError = useEffectEvent(onError);

  useEffect(() => {
    if (status === 'error') reportError();
  }, [status]);

  useEffect(() => onFullscreenExit, []);

  return (
    <VideoView
      player={player}
      style={StyleSheet.absoluteFill}
      contentFit="contain"
      onFullscreenEnter={() => enterFullScreen(player)}
      onFullscreenExit={onFullscreenExit}
    />
  );
}
