import { parseHtml } from './parse';
import type { HtmlNode } from './tree';

/** These may stand in the middle of a word. Any other element separates words. */
const INLINE = new Set([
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

const textOf = (node: HtmlNode): string => {
  if (typeof node === 'string') return node;
  const text = node.children.map(textOf).join('');
  return INLINE.has(node.name) ? text : ` ${text} `;
};

/** The text of a piece of HTML, in one line. */
export const htmlToText = (html: string | null | undefined): string =>
  parseHtml(html ?? '')
    .map(textOf)
    .join('')
    .replace(/\s+/g, ' ')
    .trim();
