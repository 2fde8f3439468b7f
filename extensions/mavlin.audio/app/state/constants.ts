export const AUDIO_SOURCE_TYPE = {
  TRACK: 'track',
  PLAYLIST: 'playlist',
  LIVE_STREAM: 'liveStream',
} as const;
