import { mediaUrl } from '@mavlin/values';

/** An element of sanitized HTML: everything that could do harm has been removed. */
export interface HtmlElement {
  name: string;
  attributes: Readonly<Record<string, string>>;
  children: readonly HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

/** Reads the nodes of an HTML parser. Phones and browsers use different ones. */
export interface Reader<N> {
  text(node: N): string | null;
  name(node: N): string | null;
  attribute(node: N, name: string): string | null;
  children(node: N): Iterable<N>;
}

/** Removed together with their content. Of any other unknown element the content is rendered. */
const REMOVED = new Set([
  'applet',
  'audio',
  'base',
  'canvas',
  'dialog',
  'embed',
  'frame',
  'frameset',
  'head',
  'iframe',
  'input',
  'link',
  'map',
  'math',
  'meta',
  'noembed',
  'noframes',
  'noscript',
  'object',
  'option',
  'param',
  'script',
  'select',
  'style',
  'svg',
  'template',
  'textarea',
  'title',
  'video',
  'xml',
]);

const KEPT_ATTRIBUTES = ['alt', 'colspan', 'height', 'href', 'id', 'src', 'start', 'type', 'width'];

const ALLOWED_URLS: Readonly<Record<string, RegExp>> = {
  href: /^(https?:\/\/|mailto:|tel:|sms:|geo:)./i,
  src: /^(https?:\/\/.|data:image\/(png|jpeg|gif|webp);base64,)/i,
};

/** Real texts aren't nested this deeply, and a malicious one could overflow the stack. */
const MAX_DEPTH = 80;

/**
 * The URL if its scheme is allowed, else null. Whitespace is removed first, as browsers do: for
 * them "java\nscript:" is the scheme "javascript:".
 */
function sanitizeUrl(value: string, allowed: RegExp): string | null {
  const plain = value
    .trim()
    .replace(/[\t\n\r]/g, '')
    .replace(/ /g, '%20');
  const url = plain.startsWith('//') ? `https:${plain}` : plain;
  return allowed.test(url) ? url : null;
}

function readAttributes<N>(node: N, reader: Reader<N>): Record<string, string> {
  const attributes: Record<string, string> = {};
  for (const name of KEPT_ATTRIBUTES) {
    const value = reader.attribute(node, name);
    const allowed = ALLOWED_URLS[name];
    const safe = value !== null && allowed ? sanitizeUrl(value, allowed) : value;
    if (safe !== null) attributes[name] = name === 'src' ? mediaUrl(safe) : safe;
  }

  return attributes;
}

/** Sanitizes the nodes that a parser has found. */
export function readNodes<N>(nodes: Iterable<N>, reader: Reader<N>, depth = 0): HtmlNode[] {
  const result: HtmlNode[] = [];
  for (const node of nodes) {
    const text = reader.text(node);
    const name = reader.name(node)?.toLowerCase();
    const isKept = !!name && !REMOVED.has(name);
    if (text) {
      result.push(text);
    } else if (isKept && depth < MAX_DEPTH) {
      result.push({
        name,
        attributes: readAttributes(node, reader),
        children: readNodes(reader.children(node), reader, depth + 1),
      });
    }
  }

  return result;
}
