import type { RemoteCommand, SoundLabel, SoundProgress } from '@mavlin/device';

export interface AudioTrack extends SoundLabel {
  id: string;
  url: string;
  /** The extension that plays it. */
  extensionCanonicalName?: string;
  isLiveStream?: boolean;
  /** The `url` of the source that the track belongs to. */
  playlistOrStreamUrl?: string;
}

export enum State {
  Ready = 'ready',
  Playing = 'playing',
  Paused = 'paused',
  Stopped = 'stopped',
  Loading = 'loading',
  Buffering = 'buffering',
  Ended = 'ended',
}

export enum RepeatMode {
  Off,
  Track,
  Queue,
}

/** The controls that the lock screen and headsets can offer. */
export const Capability = {
  Play: 'play',
  Pause: 'pause',
  SkipToNext: 'next',
  SkipToPrevious: 'previous',
  JumpForward: 'forward',
  JumpBackward: 'backward',
  SeekTo: 'seek',
} as const satisfies Record<string, RemoteCommand['name']>;

/** The remote events are named as the commands of `@mavlin/device`. */
export const Event = {
  RemotePlay: 'play',
  RemotePause: 'pause',
  RemoteStop: 'stop',
  RemoteNext: 'next',
  RemotePrevious: 'previous',
  RemoteJumpForward: 'forward',
  RemoteJumpBackward: 'backward',
  RemoteSeek: 'seek',
  PlaybackError: 'playback-error',
  PlaybackState: 'playback-state',
  PlaybackActiveTrackChanged: 'playback-active-track-changed',
  PlaybackProgressUpdated: 'playback-progress-updated',
} as const;

export type EventName = keyof EventPayloads;

export interface EventPayloads {
  [Event.RemotePlay]: object;
  [Event.RemotePause]: object;
  [Event.RemoteStop]: object;
  [Event.RemoteNext]: object;
  [Event.RemotePrevious]: object;
  /** Seconds. */
  [Event.RemoteJumpForward]: { interval: number };
  [Event.RemoteJumpBackward]: { interval: number };
  [Event.RemoteSeek]: { position: number };
  [Event.PlaybackError]: { message: string };
  [Event.PlaybackState]: { state: State };
  [Event.PlaybackActiveTrackChanged]: { track: AudioTrack | undefined };
  [Event.PlaybackProgressUpdated]: SoundProgress & { track: AudioTrack };
}

export interface PlayerOptions {
  capabilities?: readonly RemoteCommand['name'][];
  /** Seconds. */
  forwardJumpInterval?: number;
  backwardJumpInterval?: number;
  progressUpdateEventInterval?: number;
}

export interface PlaybackState {
  state: State;
  error?: Error;
}
