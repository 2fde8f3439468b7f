import { useEffect, useRef, type KeyboardEvent } from 'react';
import { onAppState } from './appState';
import type { VideoPlayerProps } from './types';

export const isVideoFullScreen = (): boolean => false;

const keepEnter = (event: KeyboardEvent) => {
  if (event.key === 'Enter') event.stopPropagation();
};

/** Plays a video as soon as there is enough of it, with the controls of the browser. */
export function VideoPlayer({ uri, poster, muted, isInFront, onError }: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    const hush = () => {
      if (!video.current?.muted) video.current?.pause();
    };

    if (!isInFront) hush();

    // A phone does so by itself.
    return onAppState((state) => {
      if (state === 'background') hush();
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
      // They are for its controls, not for the card that it stands on.
      onClick={(event) => event.stopPropagation()}
      onKeyDown={keepEnter}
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
