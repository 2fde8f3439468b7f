import { luminance } from '@mavlin/theme';

/** The date, or the earliest one allowed when the date lies before it. */
export const notBefore = (date: Date, earliest?: Date): Date =>
  earliest && date < earliest ? earliest : date;

/** The colour scheme in which the system's date picker fits the field that opens it. */
export const schemeOn = (background: unknown): 'dark' | 'light' =>
  luminance(background as string) < 0.5 ? 'dark' : 'light';
