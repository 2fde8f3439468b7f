import type { SoundOutput } from './types';

jest.mock('./files.web', () => ({
  playable: (url: string) =>
    new Promise((done) => {
      setTimeout(() => done(url), url.startsWith('file:') ? 10 : 0);
    }),
}));

const element = Object.assign(new EventTarget(), {
  src: '',
  currentTime: 0,
  duration: 60,
  playbackRate: 1,
  buffered: [],
  play: jest.fn(() => Promise.resolve()),
  pause: jest.fn(),
});

Object.assign(globalThis, {
  navigator: {},
  Audio: function Audio() {
    return element;
  },
});

const { soundOutput } = jest.requireActual<{ soundOutput: SoundOutput }>('./soundOutput.web');

const wait = () =>
  new Promise((done) => {
    setTimeout(done, 30);
  });

test('a sound that loads slowly begins at its start, and never replaces one that was loaded later', async () => {
  soundOutput.load('https://nuvelle.example/rain.mp3');
  await wait();
  element.currentTime = 19;
  const release = jest.spyOn(URL, 'revokeObjectURL');
  soundOutput.load('file:///waves.mp3');
  expect(soundOutput.getProgress()).toEqual({ position: 0, duration: 0, buffered: 0 });
  soundOutput.load('https://nuvelle.example/fan.mp3');
  soundOutput.play();
  await wait();
  expect(element.src).toContain('fan');
  expect(element.currentTime).toBe(0);
  expect(element.play).toHaveBeenCalledTimes(1);
  expect(release.mock.calls.flat()).toContain('file:///waves.mp3');
  expect(release.mock.calls.flat()).not.toContain(element.src);
});
