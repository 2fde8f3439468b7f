import type { Mentions } from '../state';

/** A member's name that is being written, with the "@" before it. */
export interface Mention {
  readonly name: string;
  readonly start: number;
  readonly end: number;
}

/** The one in or right behind which the cursor stands. */
export function findMention(text: string, cursor: number): Mention | undefined {
  for (const {
    0: { length },
    index: start,
  } of text.matchAll(/@\w*/g)) {
    const end = start + length;
    if (start < cursor && cursor <= end) return { name: text.slice(start + 1, end), start, end };
  }

  return undefined;
}

/**
 * Writes the chosen member's nick in its place, as a word of its own, and says where the cursor
 * goes.
 */
export function writeMention(
  text: string,
  { start, end }: Mention,
  nick: string,
): { text: string; cursor: number } {
  const before = text.slice(0, start);
  const after = text.slice(end);
  const written = `${before}${/\S$/.test(before) ? ' ' : ''}@${nick}`;
  return { text: `${written}${/^\s/.test(after) ? '' : ' '}${after}`, cursor: written.length + 1 };
}

/** Those of the chosen members who are still named in the text. */
export function mentionedIn(text: string, chosen: Mentions): readonly number[] {
  const words = text.split('@').slice(1);
  return Object.entries(chosen)
    .filter(([nick]) =>
      words.some((word) => word.startsWith(nick) && !/^\w/.test(word.slice(nick.length))),
    )
    .map(([, id]) => id);
}
