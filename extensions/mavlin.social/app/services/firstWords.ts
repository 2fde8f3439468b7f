import type { SocialStatus } from '../state';

/** Enough to know it again. */
const LONGEST = 40;

/** By which who can't see a status or a comment tells it from the others: how it begins. */
export function firstWordsOf({ text, user }: SocialStatus): string {
  const words = text.trim().replace(/\s+/g, ' ');
  if (!words) return user.name || user.screen_name;
  if (words.length <= LONGEST) return words;

  const end = words.lastIndexOf(' ', LONGEST);
  return `${words.slice(0, end > 0 ? end : LONGEST)}…`;
}
