import type { WordsByMeaning } from './types';

export type { Meaning, WordsByMeaning } from './types';

/** The list of a language is fetched with the first question in it. */
export const meaningsIn: {
  readonly en: () => Promise<WordsByMeaning>;
  readonly [language: string]: () => Promise<WordsByMeaning>;
} = {
  en: async () => (await import('./en')).en,
  sv: async () => (await import('./sv')).sv,
  es: async () => (await import('./es')).es,
  hi: async () => (await import('./hi')).hi,
  bn: async () => (await import('./bn')).bn,
};
