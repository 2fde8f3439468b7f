import { playable } from './files.web';
import type { RemoteCommand, SoundEvent, SoundOutput } from './types';

const element = new Audio();
const session = navigator.mediaSession as MediaSession | undefined;

const EVENTS = {
  loadedmetadata: 'loaded',
  playing: 'playing',
  pause: 'paused',
  waiting: 'waiting',
  ended: 'ended',
  error: 'failed',
} as const satisfies Record<string, SoundEvent>;

const COMMANDS = {
  play: 'play',
  pause: 'pause',
  stop: 'stop',
  nexttrack: 'next',
  previoustrack: 'previous',
  seekforward: 'forward',
  seekbackward: 'backward',
  seekto: 'seek',
} as const satisfies Partial<Record<MediaSessionAction, RemoteCommand['name']>>;

let onCommand: (command: RemoteCommand) => void = () => {};

let shouldPlay = false;
/**
 * The URL of the current sound. For a saved file it takes a moment, during which the element still
 * has the last sound.
 */
let source = Promise.resolve('');
let isSourceSet = false;

/** Calls `act` with the URL of the current sound, unless another sound is loaded meanwhile. */
async function withSource(act: (url: string) => void): Promise<void> {
  const current = source;
  const url = await current;
  if (current === source) act(url);
}

/** Changes the sound. Once the next one is there, the memory of the last one is released. */
function setSource(next: Promise<string>): void {
  const last = source;
  source = next;

  void next
    .then(() => last)
    .then((url) => {
      URL.revokeObjectURL(url);
    });
}

const finite = (seconds: number) => (Number.isFinite(seconds) ? seconds : 0);

const start = () => {
  if (!shouldPlay) return;

  // A browser may refuse to play before the user has pressed something: that counts as a pause. A
  // changed source needs no handling, and for any other error there is an event.
  element.play().catch((error: unknown) => {
    if ((error as Error).name === 'NotAllowedError') element.dispatchEvent(new Event('pause'));
  });
};

export const soundOutput: SoundOutput = {
  load(url) {
    shouldPlay = false;
    isSourceSet = false;
    setSource(playable(url));

    void withSource((playableUrl) => {
      // A new source would reset the rate.
      const rate = element.playbackRate;
      element.src = playableUrl;
      // If the last sound never loaded, the position set for it would count for this one.
      element.currentTime = 0;
      element.defaultPlaybackRate = rate;
      element.playbackRate = rate;
      isSourceSet = true;
    });
  },
  play() {
    shouldPlay = true;
    void withSource(start);
  },
  pause() {
    shouldPlay = false;
    element.pause();
  },
  unload() {
    soundOutput.pause();
    setSource(Promise.resolve(''));
    element.removeAttribute('src');
    element.load();
    if (session) session.metadata = null;
  },
  seekTo: (seconds) =>
    withSource(() => {
      element.currentTime = seconds;
    }),
  setRate: (rate) =>
    void withSource(() => {
      element.playbackRate = rate;
    }),
  setLoop(isLooping) {
    element.loop = isLooping;
  },
  getProgress: () =>
    isSourceSet
      ? {
          position: element.currentTime,
          duration: finite(element.duration),
          buffered: element.buffered.length ? element.buffered.end(element.buffered.length - 1) : 0,
        }
      : { position: 0, duration: 0, buffered: 0 },
  label({ title, artist, artwork }) {
    if (session) {
      session.metadata = new MediaMetadata({
        title,
        artist,
        artwork: artwork ? [{ src: artwork }] : [],
      });
    }
  },
  onEvent(listener) {
    for (const [name, event] of Object.entries(EVENTS)) {
      element.addEventListener(name, () => {
        // The element also sends "pause" before "ended", and "error" when its source is removed.
        const isAtEnd = event === 'paused' && element.ended;
        const isUnloaded = event === 'failed' && !element.hasAttribute('src');
        if (!isAtEnd && !isUnloaded) listener(event);
      });
    }
  },
  offer(commands) {
    for (const [action, name] of Object.entries(COMMANDS)) {
      const press = ({ seekTime = 0 }: MediaSessionActionDetails) => {
        onCommand(name === 'seek' ? { name, position: seekTime } : { name });
      };

      session?.setActionHandler(
        action as MediaSessionAction,
        commands.includes(name) ? press : null,
      );
    }
  },
  onRemote: (listener) => {
    onCommand = listener;
  },
};
