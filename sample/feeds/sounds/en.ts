import type { SoundTexts } from './sounds';

export const texts: SoundTexts = {
  quiet:
    'Keep it no louder than a shower in the next room, and the phone at least two metres from the cot.',
  stop: 'Breathe normally again if you feel dizzy or your fingers tingle.',
  sounds: {
    'breath-calm': {
      title: 'One calm minute',
      body: '<p>Breathe in while the tone rises, out while it falls. Let your shoulders drop with each breath out.</p>',
    },
    'breath-labour': {
      title: 'For the next contraction',
      body: '<p>A long breath out is what helps most when a contraction comes. Loosen your jaw, and make a low sound if you like.</p><p>Practise it from week 34 on: then your body remembers it by itself.</p>',
    },
    'breath-sleep': {
      title: 'Back to sleep',
      body: '<p>For the time after a feed, when she sleeps and you lie awake. Lie on your side and follow the tone. If thoughts come, let them pass and go back to it.</p>',
    },
    'sound-womb': {
      title: 'As it was inside',
      body: '<p>A heartbeat and a soft rushing: the sound that your baby knows best. Many settle with it in the first weeks.</p>',
    },
    'sound-rain': {
      title: 'Rain on the roof',
      body: '<p>Steady rain covers the noises of the house, for her and for you.</p>',
    },
    'sound-waves': {
      title: 'Slow waves',
      body: '<p>They come and go about as fast as a sleeper breathes. Breathe along, or just listen.</p>',
    },
    'sound-fan': {
      title: 'The old fan',
      body: '<p>A low, even hum. Nothing happens, and that is the point.</p>',
    },
    'sound-box': {
      title: 'Music box',
      body: '<p>A small tune for the end of the day. The same one each evening soon says "now we sleep".</p>',
    },
  },
};
