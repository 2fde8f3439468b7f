import { categories } from './categories';
import type { Content } from './types';

export { categories };
export type * from './types';

/** The content of each language is fetched with the first question for it. */
export const contentIn: Readonly<Record<string, () => Promise<Content>>> = {
  en: async () => (await import('./en')).content,
};
