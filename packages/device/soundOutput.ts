import {
  createAudioPlayer,
  setAudioModeAsync,
  type AudioPlayer,
  type AudioStatus,
} from 'expo-audio';
import type { SoundEvent, SoundOutput } from './types';

let player: AudioPlayer | undefined;
let tell: (event: SoundEvent) => void = () => {};
let last: SoundEvent | undefined;
/** Where a sound that is not there yet begins: it can't be moved before. */
let beginning: number | undefined;

function eventOf({
  error,
  didJustFinish,
  isLoaded,
  isBuffering,
  playing,
  timeControlStatus,
}: AudioStatus): SoundEvent | undefined {
  if (error) return 'failed';
  if (didJustFinish) return 'ended';
  // A sound that the network keeps waiting counts as not playing on an iPhone, and as not loaded on
  // Android.
  if (isBuffering && timeControlStatus !== 'paused' && last && last !== 'failed') return 'waiting';
  if (!isLoaded) return undefined;
  if (playing) return 'playing';

  return last === undefined ? 'loaded' : 'paused';
}

function follow(status: AudioStatus): void {
  const event = eventOf(status);
  // A status comes twice a second, and after the end and a failure once more as if the sound had
  // been paused.
  if (
    !event ||
    event === last ||
    (event === 'paused' && last !== 'playing' && last !== 'waiting')
  ) {
    return;
  }

  last = event;
  if (status.isLoaded) {
    if (beginning) player?.seekTo(beginning).catch(console.warn);
    beginning = undefined;
  }

  tell(event);
}

function output(): AudioPlayer {
  if (player) return player;
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: 'doNotMix',
  }).catch(console.warn);
  player = createAudioPlayer(null, { keepAudioSessionActive: true });
  player.addListener('playbackStatusUpdate', follow);

  return player;
}

export const soundOutput: SoundOutput = {
  load(address) {
    last = undefined;
    beginning = 0;
    output().replace(address);
  },
  play: () => {
    output().play();
  },
  pause: () => {
    player?.pause();
  },
  unload() {
    // The library forgets a player that is removed, and lets it play on.
    player?.pause();
    player?.clearLockScreenControls();
    player?.remove();
    player = undefined;
    beginning = undefined;
  },
  async seekTo(seconds) {
    if (beginning === undefined) await player?.seekTo(seconds);
    else beginning = seconds;
  },
  setRate: (rate) => {
    output().setPlaybackRate(rate);
  },
  // The library doesn't say how much it holds ready.
  getProgress: () => ({
    position: beginning ?? player?.currentTime ?? 0,
    duration: player?.duration ?? 0,
    buffered: player?.currentTime ?? 0,
  }),
  label({ title, artist, artwork }) {
    output().setActiveForLockScreen(
      true,
      { title, artist, artworkUrl: artwork },
      { showSeekForward: true, showSeekBackward: true },
    );
  },
  // The library has one set of buttons for all sounds.
  offer: () => {},
  onEvent: (listener) => {
    tell = listener;
  },
  // The lock screen works on the player itself, which then tells of it as of any change.
  onRemote: () => {},
};
