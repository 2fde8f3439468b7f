import { parseHtml } from './parse';
import type { HtmlNode } from './tree';

const WITHIN_A_WORD = new Set([
  'a',
  'b',
  'code',
  'em',
  'i',
  'mark',
  'small',
  'span',
  'strong',
  'sub',
  'sup',
  'u',
]);

const wordsOf = (node: HtmlNode): string => {
  if (typeof node === 'string') return node;
  const words = node.children.map(wordsOf).join('');
  return WITHIN_A_WORD.has(node.name) ? words : ` ${words} `;
};

/** What is written in a piece of HTML, in one line. */
export const htmlToText = (html: string | null | undefined): string =>
  parseHtml(html ?? '')
    .map(wordsOf)
    .join('')
    .replace(/\s+/g, ' ')
    .trim();
