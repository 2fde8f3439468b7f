import { SharedObject } from '../expoClasses';
import { device, isAndroid, soon } from '../host';

/** A night goes by in a moment: every sound lasts so long, and a second of it passes in so much. */
const SECONDS = 5;
const SECOND_MS = 100;
const LOADING_MS = 60;

const players = new Set<AudioPlayer>();
let interrupted: readonly AudioPlayer[] = [];

/** During a call nothing plays; what had played goes on afterwards. */
export function interruptSound(isInterrupted: boolean): void {
  if (!isInterrupted) {
    for (const player of interrupted) player.play();
    return;
  }

  interrupted = [...players].filter(({ playing }) => playing);
  for (const player of interrupted) player.pause();
}

class AudioPlayer extends SharedObject {
  readonly id = 'player';
  currentTime = 0;
  duration = 0;
  isLoaded = false;
  isBuffering = false;
  muted = false;
  loop = false;
  volume = 1;
  playbackRate = 1;
  /** What it has been told. Android minds that for the next sound, too. */
  wants: 'play' | 'pause' = 'pause';
  address = '';
  stop = () => {};

  constructor() {
    super();
    players.add(this);
  }

  get playing() {
    return this.isLoaded && this.wants === 'play';
  }

  get paused() {
    return !this.playing;
  }

  replace(source: { uri?: string } | null) {
    this.stop();
    Object.assign(this, { currentTime: 0, duration: 0, isLoaded: false });
    const { uri } = source ?? {};
    if (!uri) return;

    this.stop = soon(() => {
      if (!device.hasNetwork && uri.startsWith('http')) {
        tell(this, { error: 'There is no network.' });
        return;
      }

      Object.assign(this, { address: uri, duration: SECONDS, isLoaded: true });
      tell(this);
      if (this.playing) goOn(this);
    }, LOADING_MS);
  }

  play() {
    if (device.isInCall && !isAndroid) throw new Error('The session could not be activated.');
    this.wants = 'play';
    if (!this.isLoaded) return;
    if (this.currentTime >= this.duration) this.currentTime = 0;
    tell(this);
    goOn(this);
  }

  pause() {
    const { playing } = this;
    this.wants = 'pause';
    this.stop();
    if (playing) tell(this);
  }

  seekTo(seconds: number) {
    this.currentTime = seconds;
    tell(this);
  }

  setPlaybackRate(rate: number) {
    this.playbackRate = rate;
  }
}

function tell(player: AudioPlayer, more: object = {}): void {
  const { id, currentTime, duration, isLoaded, isBuffering, playing, playbackRate } = player;
  player.emit('playbackStatusUpdate', {
    id,
    currentTime,
    duration,
    isLoaded,
    isBuffering,
    playing,
    playbackRate,
    playbackState: 'ready',
    timeControlStatus: playing ? 'playing' : 'paused',
    reasonForWaitingToPlay: null,
    mute: false,
    loop: false,
    didJustFinish: false,
    shouldCorrectPitch: true,
    isLive: false,
    currentOffsetFromLive: null,
    error: null,
    ...more,
  });
}

function goOn(player: AudioPlayer): void {
  if (device.played.at(-1) !== player.address) device.played.push(player.address);
  player.stop();
  player.stop = soon(() => {
    player.currentTime += 1;
    if (player.currentTime < player.duration) {
      tell(player);
      goOn(player);
      return;
    }

    if (!isAndroid) player.wants = 'pause';
    tell(player, { playing: false, didJustFinish: true });
  }, SECOND_MS);
}

export const ExpoAudio = { AudioPlayer };
