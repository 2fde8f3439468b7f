import { sound } from '../../tools/jest/expoAudio';
import { platform } from './platform';
import { soundOutput } from './soundOutput';

const activate = jest.spyOn(sound, 'setActiveForLockScreen');
const update = jest.spyOn(sound, 'updateLockScreenMetadata');

const aMoment = () => new Promise(setImmediate);

const start = (title: string) => {
  soundOutput.load(`https://nuvelle.example/${title}.mp3`);
  soundOutput.label({ title });
};

test('the lock screen gets its buttons once: what follows only changes the texts there', () => {
  start('rain');
  start('waves');
  expect(activate).toHaveBeenCalledTimes(1);
  expect(update).toHaveBeenCalledWith(expect.objectContaining({ title: 'waves', artist: '' }));

  soundOutput.unload();
  start('fan');
  // Only Android takes them away with the sound.
  expect(activate).toHaveBeenCalledTimes(platform === 'android' ? 2 : 1);
});

test('a sound that takes the place of one that plays waits until it is asked for', async () => {
  start('rain');
  soundOutput.play();
  await aMoment();
  expect(sound.playing).toBe(true);

  start('waves');
  await aMoment();
  expect(sound).toMatchObject({ isLoaded: true, playing: false });
});
