import type { AudioTrack } from '../player';
import type { AUDIO_SOURCE_TYPE } from './constants';

/** What the player plays, as described by the extension that started it. */
export interface AudioSource {
  type: (typeof AUDIO_SOURCE_TYPE)[keyof typeof AUDIO_SOURCE_TYPE];
  /** Identifies the source: its URL or another unique name. */
  url: string;
  title?: string;
  /** The number of all tracks of a playlist, including those that aren't loaded yet. */
  trackCount?: number;
  /** Loads the next tracks of a playlist. */
  onLoadMoreQueue?: () => Promise<readonly AudioTrack[]>;
  showArtwork?: boolean;
  meta?: AudioSourceMeta;
}

export interface AudioSourceMeta {
  shortcutId?: string;
  'mavlin.social'?: { like?: { resource?: string; tags?: readonly string[] } };
}

/** Where the user stopped listening to a track, in seconds. */
export interface StoredPosition {
  position: number;
  duration: number;
}

export interface AudioTrackProgress extends Partial<StoredPosition> {
  completionPercentage: number;
}

export interface SleepTimerRecord {
  /** Minutes. */
  duration: number;
  /** An ISO 8601 date. */
  startedAt: string;
}

export interface AudioState {
  /** By extension and track id. */
  audioTrackProgress: Readonly<Record<string, Readonly<Record<string, StoredPosition>>>>;
  activeSource: AudioSource | null;
  bannerShown: boolean;
  sleepTimer: SleepTimerRecord | null;
}

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.audio': AudioState;
  }
}
