import {
  startBackgroundInterval,
  type RemoteCommand,
  type SoundEvent,
  type SoundLabel,
  type SoundOutput,
  type SoundProgress,
} from '@mavlin/device';
import { PlayerEvents } from './PlayerEvents';
import {
  Event,
  RepeatMode,
  State,
  type AudioTrack,
  type PlaybackState,
  type PlayerOptions,
} from './types';

/** What the hooks of the player show; another one after each change. */
export interface PlayerSnapshot {
  readonly activeTrack: AudioTrack | undefined;
  readonly playback: PlaybackState;
  /** Whether it should play, also while it still loads. */
  readonly playWhenReady: boolean;
  readonly metadata: SoundLabel;
}

const IDLE: PlayerSnapshot = {
  activeTrack: undefined,
  playback: { state: State.Stopped },
  playWhenReady: false,
  metadata: {},
};

const STATES: Partial<Record<SoundEvent, State>> = {
  loaded: State.Ready,
  playing: State.Playing,
  paused: State.Paused,
  waiting: State.Buffering,
};

/**
 * How long a sound that fails waits before it is fetched again, each time. Whoever sleeps by it
 * should not wake because the network was away for a moment; after the last time she is told.
 */
const RETRY_MS = [1000, 4000];

/** One queue of tracks over one sound output. */
export class QueuePlayer {
  private queue: readonly AudioTrack[] = [];
  private index = -1;
  private repeatMode = RepeatMode.Off;
  private rate = 1;
  private options: PlayerOptions = {};
  private snapshot = IDLE;
  private service: (() => unknown) | undefined;
  private stopProgress: (() => void) | undefined;
  private isSetUp = false;
  /** The sound has failed, and has to be fetched again before it can play. */
  private isBroken = false;
  private retries = 0;
  private stopRetry: (() => void) | undefined;
  private readonly events = new PlayerEvents();
  private readonly watchers = new Set<() => void>();

  constructor(private readonly output: SoundOutput) {}

  // What plays, for the hooks.

  readonly getSnapshot = (): PlayerSnapshot => this.snapshot;

  readonly subscribe = (watcher: () => void): (() => void) => {
    this.watchers.add(watcher);
    return () => {
      this.watchers.delete(watcher);
    };
  };

  readonly getTracks = (): readonly AudioTrack[] => this.queue;

  private change(changes: Partial<PlayerSnapshot>): void {
    this.snapshot = { ...this.snapshot, ...changes };
    for (const watcher of this.watchers) watcher();
  }

  private enter(state: State, error?: Error): void {
    const { playback } = this.snapshot;
    if (playback.state === state && playback.error === error) return;
    this.change({ playback: { state, ...(error && { error }) } });
    this.followProgress();
    this.events.emit(Event.PlaybackState, { state });
  }

  // Set-up.

  async setupPlayer(_options: { autoHandleInterruptions?: boolean } = {}): Promise<void> {
    if (this.isSetUp) throw new Error('The player is set up already.');
    this.isSetUp = true;
    this.output.onEvent(this.follow);
    this.output.onRemote?.(this.tellRemote);
    await this.service?.();
  }

  /**
   * The service adds its listeners when the player is set up. That of an app which starts anew
   * takes the place of the old one's.
   */
  async registerPlaybackService(factory: () => () => unknown): Promise<void> {
    this.service = factory();
    if (!this.isSetUp) return;
    this.events.clear();
    await this.service();
  }

  async updateOptions(options: PlayerOptions): Promise<void> {
    const before = this.options.progressUpdateEventInterval;
    this.options = options;
    if (options.capabilities) this.output.offer?.([...options.capabilities, 'stop']);
    if (options.progressUpdateEventInterval !== before) this.followProgress();
  }

  readonly addEventListener = this.events.addEventListener;

  // The queue.

  async getQueue(): Promise<readonly AudioTrack[]> {
    return this.queue;
  }

  async getActiveTrack(): Promise<AudioTrack | undefined> {
    return this.snapshot.activeTrack;
  }

  async getActiveTrackIndex(): Promise<number | undefined> {
    return this.index < 0 ? undefined : this.index;
  }

  async setQueue(tracks: readonly AudioTrack[]): Promise<void> {
    this.queue = [...tracks];
    this.change({ playWhenReady: false });
    if (tracks.length) this.open(0);
    else await this.reset();
  }

  async add(tracks: readonly AudioTrack[]): Promise<void> {
    this.queue = [...this.queue, ...tracks];
    this.change({});
    if (this.index < 0 && this.queue.length) this.open(0);
  }

  /** Says where a track is found from now on. What plays already is not disturbed. */
  relocate(id: string, url: string): void {
    this.queue = this.queue.map((track) => (track.id === id ? { ...track, url } : track));
  }

  async skip(index: number): Promise<void> {
    if (!this.queue[index]) throw new Error(`The queue has no track ${index}.`);
    this.open(index);
  }

  skipToNext(): Promise<void> {
    return this.skip(this.index + 1);
  }

  skipToPrevious(): Promise<void> {
    return this.skip(this.index - 1);
  }

  async reset(): Promise<void> {
    this.queue = [];
    this.index = -1;
    this.stopRetry?.();
    this.output.unload();
    this.change({ activeTrack: undefined, playWhenReady: false, metadata: {} });
    this.enter(State.Stopped);
    this.events.emit(Event.PlaybackActiveTrackChanged, { track: undefined });
  }

  private open(index: number): void {
    const track = this.queue[index]!;
    this.index = index;
    this.isBroken = false;
    this.stopRetry?.();
    this.output.load(track.url);
    this.output.setRate(track.isLiveStream ? 1 : this.rate);
    this.change({ activeTrack: track });
    this.enter(State.Loading);
    this.label({});
    this.events.emit(Event.PlaybackActiveTrackChanged, { track });
    if (this.snapshot.playWhenReady) this.output.play();
  }

  // Playing.

  async play(): Promise<void> {
    if (this.index < 0) return;
    this.change({ playWhenReady: true });
    this.retries = 0;
    if (this.isBroken) await this.resume();
    else this.output.play();
  }

  /** A sound that has failed is fetched again, and goes on where the network has left it. */
  private async resume(): Promise<void> {
    const { position } = this.output.getProgress();
    this.open(this.index);
    if (!this.snapshot.activeTrack?.isLiveStream) await this.output.seekTo(position);
  }

  async pause(): Promise<void> {
    this.change({ playWhenReady: false });
    this.stopRetry?.();
    this.output.pause();
    if (this.index >= 0) this.enter(State.Paused);
  }

  async stop(): Promise<void> {
    await this.pause();
    this.enter(State.Stopped);
  }

  seekTo(seconds: number): Promise<void> {
    return this.output.seekTo(Math.max(0, seconds));
  }

  seekBy(seconds: number): Promise<void> {
    return this.seekTo(this.output.getProgress().position + seconds);
  }

  async getProgress(): Promise<SoundProgress> {
    return this.output.getProgress();
  }

  async getRate(): Promise<number> {
    return this.rate;
  }

  async setRate(rate: number): Promise<void> {
    this.rate = rate;
    this.output.setRate(rate);
  }

  async getRepeatMode(): Promise<RepeatMode> {
    return this.repeatMode;
  }

  async setRepeatMode(mode: RepeatMode): Promise<void> {
    this.repeatMode = mode;
  }

  /**
   * Texts and a picture in place of the active track's own, as a live stream names what it plays.
   */
  async updateNowPlayingMetadata(metadata: SoundLabel): Promise<void> {
    this.label(metadata);
  }

  private label(given: SoundLabel): void {
    const { title, artist, artwork } = this.snapshot.activeTrack ?? {};
    const metadata = { title, artist, artwork, ...given };
    this.change({ metadata });
    if (this.snapshot.activeTrack) this.output.label(metadata);
  }

  private readonly follow = (event: SoundEvent): void => {
    if (this.index < 0) return;
    if (event === 'ended') return this.goOn();
    if (event === 'failed') return this.retry();
    if (event === 'playing') this.retries = 0;
    if (this.saysNothingNew(event)) return;

    // The phone itself may pause and go on: for a call, or from the lock screen.
    if (event === 'playing' || event === 'paused') {
      this.change({ playWhenReady: event === 'playing' });
    }

    this.enter(STATES[event]!);
  };

  private saysNothingNew(event: SoundEvent): boolean {
    const { playWhenReady, playback } = this.snapshot;
    // What is loaded while it should play says next that it plays.
    if (event === 'loaded') return playWhenReady || playback.state !== State.Loading;
    // What was stopped is paused, too.
    return event === 'paused' && playback.state === State.Stopped;
  }

  private retry(): void {
    this.isBroken = true;
    const pause = RETRY_MS[this.retries];
    if (!this.snapshot.playWhenReady || pause === undefined) return this.giveUp();

    this.retries++;
    this.enter(State.Buffering);
    this.stopRetry?.();
    this.stopRetry = startBackgroundInterval(() => void this.resume(), pause);
  }

  private giveUp(): void {
    const message = `The sound could not be played: ${this.snapshot.activeTrack?.url}`;
    this.retries = 0;
    this.change({ playWhenReady: false });
    this.enter(State.Stopped, new Error(message));
    this.events.emit(Event.PlaybackError, { message });
  }

  private goOn(): void {
    const following = this.repeatMode === RepeatMode.Track ? this.index : this.index + 1;
    const next = this.repeatMode === RepeatMode.Queue ? following % this.queue.length : following;
    if (next === this.index) {
      void this.startOver();
    } else if (this.queue[next]) {
      this.open(next);
    } else {
      this.change({ playWhenReady: false });
      this.enter(State.Ended);
    }
  }

  /**
   * The sound is there already. Opened anew it would be fetched again each time, and whoever sleeps
   * by it hears the silence.
   */
  private async startOver(): Promise<void> {
    await this.output.seekTo(0);
    if (this.snapshot.playWhenReady) this.output.play();
  }

  private followProgress(): void {
    this.stopProgress?.();
    this.stopProgress = undefined;
    if (this.snapshot.playback.state !== State.Playing) return;
    const { progressUpdateEventInterval: seconds } = this.options;
    const track = this.snapshot.activeTrack;
    if (!seconds || !track) return;

    this.stopProgress = startBackgroundInterval(() => {
      this.events.emit(Event.PlaybackProgressUpdated, { ...this.output.getProgress(), track });
    }, seconds * 1000);
  }

  /** Whoever listens says what becomes of it. */
  private readonly tellRemote = (command: RemoteCommand): void => {
    const { forwardJumpInterval = 30, backwardJumpInterval = 10 } = this.options;

    switch (command.name) {
      case 'forward':
        return this.events.emit('forward', { interval: forwardJumpInterval });
      case 'backward':
        return this.events.emit('backward', { interval: backwardJumpInterval });
      case 'seek':
        return this.events.emit('seek', { position: command.position });
      default:
        return this.events.emit(command.name, {});
    }
  };
}
