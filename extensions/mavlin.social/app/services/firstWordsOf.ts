import type { SocialStatus } from '../state';
import { showName } from './socialUser';

/** Enough to recognise a post. */
const MAX_LENGTH = 40;

/** The beginning of a status or comment, by which screen readers tell it from the others. */
export function firstWordsOf({ text, user }: SocialStatus): string {
  const words = text.trim().replace(/\s+/g, ' ');
  if (!words) return showName(user.name || user.screen_name);
  if (words.length <= MAX_LENGTH) return words;

  const end = words.lastIndexOf(' ', MAX_LENGTH);
  return `${words.slice(0, end > 0 ? end : MAX_LENGTH)}…`;
}
