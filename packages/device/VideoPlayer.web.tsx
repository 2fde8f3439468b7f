import type { VideoPlayerProps } from './types';

/** Plays a video as soon as there is enough of it, with the controls of the browser. */
export const VideoPlayer = ({ uri, poster, muted, onError }: VideoPlayerProps) => (
  <video
    src={uri} poster={poster} muted={muted} controls autoPlay playsInline onError={onError}
    style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'contain' }}
  />
);
