import { readNodes, type HtmlNode, type Reader } from './tree';

const reader: Reader<Node> = {
  text: (node) => (node.nodeType === Node.TEXT_NODE ? node.nodeValue : null),
  name: (node) => (node instanceof Element ? node.localName : null),
  attribute: (node, name) => (node as Element).getAttribute(name),
  children: (node) => node.childNodes,
};

/**
 * The browser's own parser: it weighs nothing, and a document made this way runs no script and
 * loads nothing.
 */
export const parseHtml = (html: string): HtmlNode[] =>
  readNodes(new DOMParser().parseFromString(html, 'text/html').body.childNodes, reader);
