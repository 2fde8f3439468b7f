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

let obey: (command: RemoteCommand) => void = () => {};

let shouldPlay = false;
/**
 * The address of the sound that was asked for last. One that is kept on the device takes a moment,
 * in which the element still has the sound before.
 */
let source = Promise.resolve('');
let isThere = false;

/** Does this as soon as that sound is there, unless another one is asked for meanwhile. */
async function whenThere(act: (address: string) => void): Promise<void> {
  const mine = source;
  const address = await mine;
  if (mine === source) act(address);
}

/**
 * What a sound that is kept on the device holds in memory is let go once the next one has taken its
 * place.
 */
function change(next: Promise<string>): void {
  const former = source;
  source = next;

  void next
    .then(() => former)
    .then((address) => {
      URL.revokeObjectURL(address);
    });
}

const finite = (seconds: number) => (Number.isFinite(seconds) ? seconds : 0);

const start = () => {
  if (!shouldPlay) return;

  // A browser may want a press first, and a sound that is changed meanwhile has nothing to say. The
  // rest comes as an event.
  element.play().catch((error: unknown) => {
    if ((error as Error).name === 'NotAllowedError') element.dispatchEvent(new Event('pause'));
  });
};

export const soundOutput: SoundOutput = {
  load(address) {
    shouldPlay = false;
    isThere = false;
    change(playable(address));

    void whenThere((found) => {
      const rate = element.playbackRate;
      element.src = found;
      element.defaultPlaybackRate = rate;
      element.playbackRate = rate;
      isThere = true;
    });
  },
  play() {
    shouldPlay = true;
    void whenThere(start);
  },
  pause() {
    shouldPlay = false;
    element.pause();
  },
  unload() {
    soundOutput.pause();
    change(Promise.resolve(''));
    element.removeAttribute('src');
    element.load();
    if (session) session.metadata = null;
  },
  seekTo: (seconds) =>
    whenThere(() => {
      element.currentTime = seconds;
    }),
  setRate: (rate) =>
    void whenThere(() => {
      element.playbackRate = rate;
    }),
  getProgress: () =>
    isThere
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
        // It says "pause" right before it says "ended", and has an error once it has nothing to
        // play.
        const isAtEnd = event === 'paused' && element.ended;
        const isUnloaded = event === 'failed' && !element.hasAttribute('src');
        if (!isAtEnd && !isUnloaded) listener(event);
      });
    }
  },
  offer(commands) {
    for (const [action, name] of Object.entries(COMMANDS)) {
      const press = ({ seekTime = 0 }: MediaSessionActionDetails) => {
        obey(name === 'seek' ? { name, position: seekTime } : { name });
      };

      session?.setActionHandler(
        action as MediaSessionAction,
        commands.includes(name) ? press : null,
      );
    }
  },
  onRemote: (listener) => {
    obey = listener;
  },
};
