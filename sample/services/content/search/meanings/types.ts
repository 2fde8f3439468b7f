import type { en } from './en';

export type Meaning = keyof typeof en;

/** Words and phrases with commas between. A word may stand below more than one meaning. */
export type WordsByMeaning = Readonly<Record<Meaning, string>>;
