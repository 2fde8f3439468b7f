import {
  createAudioPlayer,
  setAudioModeAsync,
  type AudioPlayer,
  type AudioStatus,
} from 'expo-audio';
import { onAppState } from './appState';
import { platform } from './platform';
import type { SoundEvent, SoundLabel, SoundOutput } from './types';

/**
 * One for as long as the app runs: each that the lock screen gets to know adds its buttons there
 * anew.
 */
let player: AudioPlayer | undefined;
let isOnLockScreen = false;
/** Whether there is a sound that may be heard. */
let isOpen = false;
/** Whether the app wants it to play. The phone may have paused it all the same, as for a call. */
let isWanted = false;
/**
 * Whether the app has paused it after the phone had. The library doesn't hear of that, and lets it
 * go on after the call.
 */
let staysPaused = false;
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
  const hasBegun = last !== undefined && last !== 'failed';
  // A sound that the network keeps waiting counts as not playing on an iPhone, and as not loaded on
  // Android.
  const waits = isBuffering && timeControlStatus !== 'paused';
  if (hasBegun && waits) return 'waiting';
  if (!isLoaded) return undefined;
  if (playing) return 'playing';

  return last === undefined ? 'loaded' : 'paused';
}

function follow(status: AudioStatus): void {
  const isUnwanted = !isOpen || staysPaused;
  if (isUnwanted && status.playing) {
    // Only once: then it is she who presses "play" on the lock screen.
    staysPaused = false;
    player?.pause();
    return;
  }

  const event = eventOf(status);
  // A status comes twice a second.
  if (!event || event === last) return;
  // After the end and a failure one more comes, as if the sound had been paused.
  const couldPause = last === 'playing' || last === 'waiting';
  if (event === 'paused' && !couldPause) return;

  // While a sound waits for the network, Android lets other apps play. It has to be asked again, or
  // they would be heard with it, and a call would not pause it.
  const isBack = event === 'playing' && last === 'waiting';
  // She may have paused it in the meantime.
  if (platform === 'android' && isBack && player?.playing) player.play();

  last = event;
  if (event === 'playing') isWanted = true;
  if (status.isLoaded) {
    if (beginning) player?.seekTo(beginning).catch(console.warn);
    beginning = undefined;
  }

  tell(event);
}

/**
 * On an iPhone a video that ends changes this for the whole app: other apps would be heard with the
 * sound, and the lock screen would show no buttons for it.
 */
function claimSpeaker(): void {
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: 'doNotMix',
  }).catch(console.warn);
}

function output(): AudioPlayer {
  if (player) return player;
  claimSpeaker();
  player = createAudioPlayer(null, { keepAudioSessionActive: true });
  player.addListener('playbackStatusUpdate', follow);

  if (platform === 'ios') {
    onAppState((state) => {
      if (state !== 'active' && player?.playing) claimSpeaker();
    });
  }

  return player;
}

// An iPhone keeps the texts that it is not given, and Android the picture, until another can't be
// found.
const NO_PICTURE = platform === 'android' ? 'file:///none' : undefined;

const metadataOf = ({ title = '', artist = '', artwork = NO_PICTURE }: SoundLabel) => ({
  title,
  artist,
  artworkUrl: artwork,
});

export const soundOutput: SoundOutput = {
  load(address) {
    last = undefined;
    beginning = 0;
    isOpen = true;
    isWanted = false;
    staysPaused = false;
    // Else the new sound would begin by itself, on Android also after one that has ended.
    player?.pause();
    output().replace(address);
  },
  play() {
    const sound = output();
    isWanted = true;
    staysPaused = false;
    if (platform === 'ios') claimSpeaker();

    try {
      sound.play();
    } catch (error) {
      // An iPhone refuses it during a call.
      console.warn('The phone lets no sound begin.', error);
      tell('paused');
    }
  },
  pause() {
    staysPaused = isWanted && last === 'paused';
    isWanted = false;
    player?.pause();
  },
  unload() {
    isOpen = false;
    player?.pause();
    // An iPhone would keep the buttons, and with the next sound get them twice. Without a sound they
    // do nothing.
    if (platform === 'ios') {
      player?.replace({});
      if (isOnLockScreen) player?.updateLockScreenMetadata(metadataOf({}));
    } else {
      player?.clearLockScreenControls();
      isOnLockScreen = false;
    }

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
    // Until then it may be that of the sound before.
    duration: beginning === undefined ? (player?.duration ?? 0) : 0,
    buffered: player?.currentTime ?? 0,
  }),
  label(label) {
    if (isOnLockScreen) return output().updateLockScreenMetadata(metadataOf(label));
    isOnLockScreen = true;
    output().setActiveForLockScreen(true, metadataOf(label), {
      showSeekForward: true,
      showSeekBackward: true,
    });
  },
  onEvent: (listener) => {
    tell = listener;
  },
};
