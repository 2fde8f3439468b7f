import type { Category, Content, Translation } from './types';

export { withSources } from './withSources';

export type * from './types';

/** The content of each language is fetched with the first question for it. */
export const contentIn: {
  readonly en: () => Promise<Content>;
  readonly [language: string]: () => Promise<Translation>;
} = {
  en: async () => (await import('./en')).content,
  sv: async () => (await import('./sv')).content,
  es: async () => (await import('./es')).content,
  hi: async () => (await import('./hi')).content,
  bn: async () => (await import('./bn')).content,
};

/** The tree of categories is the same in every language. */
export const getCategories = async (): Promise<readonly Category[]> =>
  (await import('./en')).categories;

/** What categories are called by their ids, where it isn't English. */
export const categoryNamesIn: Readonly<
  Record<string, () => Promise<Readonly<Record<string, string>>>>
> = {
  sv: async () => (await import('./sv/categories')).categories,
  es: async () => (await import('./es/categories')).categories,
  hi: async () => (await import('./hi/categories')).categories,
  bn: async () => (await import('./bn/categories')).categories,
};
