import { parseDocument } from 'htmlparser2';
import { readNodes, type HtmlNode, type Reader } from './tree';

type Parsed = ReturnType<typeof parseDocument>['children'][number];

const reader: Reader<Parsed> = {
  text: (node) => (node.type === 'text' && 'data' in node ? node.data : null),
  name: (node) => ('name' in node && 'attribs' in node ? node.name : null),
  attribute: (node, name) => ('attribs' in node ? (node.attribs[name] ?? null) : null),
  children: (node) => ('children' in node ? (node.children as Parsed[]) : []),
};

export const parseHtml = (html: string): HtmlNode[] =>
  readNodes(parseDocument(html).children as Parsed[], reader);
