import { useEffect, useRef, type KeyboardEvent } from 'react';
import { onAppState } from './appState';
import type { VideoPlayerProps } from './types';

export const isVideoFullScreen = (): boolean => false;

const stopEnter = (event: KeyboardEvent) => {
  if (event.key === 'Enter') event.stopPropagation();
};

/** Plays a video at once, with the controls of the browser. */
export function VideoPlayer({ uri, poster, muted, isInFront, onError }: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    const pauseSound = () => {
      if (!video.current?.muted) video.current?.pause();
    };

    if (!isInFront) pauseSound();

    // On a phone the player does this by itself.
    return onAppState((state) => {
      if (state === 'background') pauseSound();
    });
  }, [isInFront]);

  return (
    <video
      ref={video}
      src={uri}
      poster={poster}
      muted={muted}
      controls
      autoPlay
      playsInline
      onError={onError}
      // Presses are for the controls of the video, not for the card around it.
      onClick={(event) => event.stopPropagation()}
      onKeyDown={stopEnter}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: 'contain',
      }}
    />
  );
}
