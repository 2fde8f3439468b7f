import { readNodes, type HtmlNode, type Reader } from './tree';

const reader: Reader<Node> = {
  text: (node) => (node.nodeType === Node.TEXT_NODE ? node.nodeValue : null),
  name: (node) => (node instanceof Element ? node.localName : null),
  attribute: (node, name) => (node as Element).getAttribute(name),
  children: (node) => node.childNodes,
};

/**
 * Uses the browser's own parser, which adds nothing to the download. A document made by `DOMParser`
 * runs no scripts and loads no files.
 */
export const parseHtml = (html: string): HtmlNode[] =>
  readNodes(new DOMParser().parseFromString(html, 'text/html').body.childNodes, reader);
