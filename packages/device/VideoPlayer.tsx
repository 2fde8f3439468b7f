import { useEvent } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoPlayerProps } from './types';

let fullScreen = false;

/** Android takes the app for left while a video fills the screen. */
export const isVideoFullScreen = (): boolean => fullScreen;

const enter = () => {
  fullScreen = true;
};

const leave = () => {
  fullScreen = false;
};

/** Plays a video as soon as there is enough of it, with the controls of the phone. */
export function VideoPlayer({ uri, muted = false, isInFront, onError }: VideoPlayerProps) {
  const player = useVideoPlayer(uri, (made) => {
    made.muted = muted;
    // Else an iPhone would stop the music of other apps for a silent one, too.
    made.audioMixingMode = 'auto';
    made.play();
  });

  useEffect(() => {
    if (!isInFront && !player.muted) player.pause();
  }, [isInFront, player]);

  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const fails = useEffectEvent(onError);

  useEffect(() => {
    if (status === 'error') fails();
  }, [status]);

  useEffect(() => leave, []);

  return (
    <VideoView
      player={player}
      style={StyleSheet.absoluteFill}
      contentFit="contain"
      onFullscreenEnter={enter}
      onFullscreenExit={leave}
    />
  );
}
