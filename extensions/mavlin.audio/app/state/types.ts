import type { AudioTrack } from '../player';
import type { AUDIO_SOURCE_TYPE } from './constants';

/** What plays: the extension that plays it describes it. */
export interface AudioSource {
  type: (typeof AUDIO_SOURCE_TYPE)[keyof typeof AUDIO_SOURCE_TYPE];
  /** Tells it from other sources: its address, or a name. */
  url: string;
  title?: string;
  /** All tracks of a playlist, also those that aren't loaded yet. */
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

/** Where a track was left, in seconds. */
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
  /** The moment at which it was set, in ISO 8601. */
  startedAt: string;
}

export interface AudioState {
  /** By extension and track. */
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
