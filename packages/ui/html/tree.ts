/** What is left of an HTML text when everything that could do harm has gone. */
export interface HtmlElement {
  name: string;
  attributes: Readonly<Record<string, string>>;
  children: readonly HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

/** A parser's tree, as far as it is read here; each platform's parser gives it in its own way. */
export interface Reader<N> {
  text(node: N): string | null;
  name(node: N): string | null;
  attribute(node: N, name: string): string | null;
  children(node: N): Iterable<N>;
}

// These go with all that they hold. Any other element without a renderer of its own shows what it
// holds.
const DROPPED = new Set([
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

const ADDRESSES: Readonly<Record<string, RegExp>> = {
  href: /^(https?:\/\/|mailto:|tel:|sms:|geo:)./i,
  src: /^(https?:\/\/.|data:image\/(png|jpeg|gif|webp);base64,)/i,
};

// Nobody writes texts this deep; a hostile one would use up the stack.
const DEPTH = 80;

/**
 * The address as a browser reads it, if its scheme is an allowed one: so "java\nscript:" counts as
 * what it is.
 */
function safeAddress(value: string, allowed: RegExp): string | null {
  const plain = value
    .trim()
    .replace(/[\t\n\r]/g, '')
    .replace(/ /g, '%20');
  const address = plain.startsWith('//') ? `https:${plain}` : plain;
  return allowed.test(address) ? address : null;
}

function readAttributes<N>(node: N, reader: Reader<N>): Record<string, string> {
  const attributes: Record<string, string> = {};
  for (const name of KEPT_ATTRIBUTES) {
    const value = reader.attribute(node, name);
    const safe = value !== null && ADDRESSES[name] ? safeAddress(value, ADDRESSES[name]) : value;
    if (safe !== null) attributes[name] = safe;
  }

  return attributes;
}

export function readNodes<N>(nodes: Iterable<N>, reader: Reader<N>, depth = 0): HtmlNode[] {
  const result: HtmlNode[] = [];
  for (const node of nodes) {
    const text = reader.text(node);
    const name = reader.name(node)?.toLowerCase();
    const isKept = !!name && !DROPPED.has(name);
    if (text) {
      result.push(text);
    } else if (isKept && depth < DEPTH) {
      result.push({
        name,
        attributes: readAttributes(node, reader),
        children: readNodes(reader.children(node), reader, depth + 1),
      });
    }
  }

  return result;
}
