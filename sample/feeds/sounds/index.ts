import type { Feed, FeedItem } from '../types';
import { sounds, type SoundId, type SoundTexts } from './sounds';

const textsIn: Readonly<Record<string, () => Promise<{ texts: SoundTexts }>>> = {
  en: () => import('./en'),
  sv: () => import('./sv'),
  es: () => import('./es'),
  hi: () => import('./hi'),
  bn: () => import('./bn'),
};

/** Tones that lead the breath, and sounds to fall asleep with. */
export async function soundsIn(language: string): Promise<Feed> {
  const { texts } = await (textsIn[language] ?? textsIn['en']!)();

  const items = (Object.keys(sounds) as SoundId[]).map((id): FeedItem => {
    const { hint, ...sound } = sounds[id];
    const { title, body } = texts.sounds[id];
    return {
      id,
      author: 'Nuvelle',
      title,
      body: `${body}<p><strong>${texts[hint]}</strong></p>`,
      ...sound,
    };
  });

  return { image: 'moon.webp', items };
}
