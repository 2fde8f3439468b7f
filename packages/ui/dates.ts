import { luminance } from '@mavlin/theme';

/** Whoever chooses a time that has passed means the earliest there is. */
export const notBefore = (date: Date, earliest?: Date): Date =>
  earliest && date < earliest ? earliest : date;

/** The colours in which a calendar of the phone or browser goes with the field that opens it. */
export const schemeOn = (background: unknown): 'dark' | 'light' =>
  luminance(background as string) < 0.5 ? 'dark' : 'light';
