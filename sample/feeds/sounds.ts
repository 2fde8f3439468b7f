import type { Feed } from './types';

const author = 'Nuvelle';
const body = (text: string, hint: string) => `<p>${text}</p><p><strong>${hint}</strong></p>`;
const STOP = 'Breathe normally again if you feel dizzy or your fingers tingle.';

const QUIET =
  'Keep it no louder than a shower in the next room, and the phone at least two metres from the cot.';

/** Tones that lead the breath, and sounds to fall asleep with. */
export const sounds: Feed = {
  image: 'moon.webp',
  items: [
    {
      id: 'breath-calm',
      title: 'One calm minute',
      author,
      timeUpdated: '2026-12-01T07:00:00',
      images: ['breathe.webp'],
      audio: 'breath-calm.mp3',
      body: `<p>Breathe in while the tone rises, out while it falls. Let your shoulders drop with each breath out.</p><p>${STOP}</p>`,
    },
    {
      id: 'breath-labour',
      title: 'For the next contraction',
      author,
      timeUpdated: '2026-11-24T07:00:00',
      images: ['tide.webp'],
      audio: 'breath-labour.mp3',
      body: `<p>A long breath out is what helps most when a contraction comes. Loosen your jaw, and make a low sound if you like.</p><p>Practise it from week 34 on: then your body remembers it by itself.</p><p>${STOP}</p>`,
    },
    {
      id: 'breath-sleep',
      title: 'Back to sleep',
      author,
      timeUpdated: '2026-11-17T07:00:00',
      images: ['bed.webp'],
      audio: 'breath-sleep.mp3',
      body: `<p>For the time after a feed, when she sleeps and you lie awake. Lie on your side and follow the tone. If thoughts come, let them pass and go back to it.</p><p>${STOP}</p>`,
    },
    {
      id: 'sound-womb',
      title: 'As it was inside',
      author,
      timeUpdated: '2026-11-30T20:00:00',
      images: ['two-hearts.webp'],
      audio: 'womb.loop.mp3',
      body: body(
        'A heartbeat and a soft rushing: the sound that your baby knows best. Many settle with it in the first weeks.',
        QUIET,
      ),
    },
    {
      id: 'sound-rain',
      title: 'Rain on the roof',
      author,
      timeUpdated: '2026-11-23T20:00:00',
      images: ['rain-roof.webp'],
      audio: 'rain.loop.mp3',
      body: body('Steady rain covers the noises of the house, for her and for you.', QUIET),
    },
    {
      id: 'sound-waves',
      title: 'Slow waves',
      author,
      timeUpdated: '2026-11-16T20:00:00',
      images: ['ocean.webp'],
      audio: 'waves.loop.mp3',
      body: body(
        'They come and go about as fast as a sleeper breathes. Breathe along, or just listen.',
        QUIET,
      ),
    },
    {
      id: 'sound-fan',
      title: 'The old fan',
      author,
      timeUpdated: '2026-11-09T20:00:00',
      images: ['cloud.webp'],
      audio: 'fan.loop.mp3',
      body: body('A low, even hum. Nothing happens, and that is the point.', QUIET),
    },
    {
      id: 'sound-box',
      title: 'Music box',
      author,
      timeUpdated: '2026-11-02T20:00:00',
      images: ['lullaby.webp'],
      audio: 'box.loop.mp3',
      body: body(
        'A small tune for the end of the day. The same one each evening soon says "now we sleep".',
        QUIET,
      ),
    },
  ],
};
