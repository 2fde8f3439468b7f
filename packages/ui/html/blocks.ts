import type { HtmlElement, HtmlNode } from './tree';

/**
 * A stretch of text under the same elements, or an element inside a line that has a renderer of its
 * own.
 */
export interface Run {
  text: string;
  marks: readonly string[];
  href?: string;
  element?: HtmlElement;
}

export interface Cell {
  header: boolean;
  span: number;
  blocks: readonly Block[];
}

/**
 * HTML as it is rendered: a column of blocks, each line of text already without its needless
 * blanks.
 */
export type Block =
  | { kind: 'text'; tag: string; runs: readonly Run[] }
  | { kind: 'image'; element: HtmlElement; href?: string }
  | { kind: 'list'; first: number | null; items: readonly (readonly Block[])[] }
  | { kind: 'quote'; blocks: readonly Block[] }
  | { kind: 'table'; rows: readonly (readonly Cell[])[] }
  | { kind: 'line' }
  | { kind: 'own'; element: HtmlElement };

/**
 * Tells which elements have a renderer of their own, and whether it stands in a line of text or is
 * a block.
 */
export type OwnElements = (name: string) => 'inline' | 'block' | null;

const PARAGRAPHS = new Set([
  'address',
  'dd',
  'dt',
  'figcaption',
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'p',
  'pre',
]);

const BOXES = new Set([
  'article',
  'aside',
  'body',
  'center',
  'details',
  'div',
  'dl',
  'figure',
  'footer',
  'form',
  'header',
  'html',
  'main',
  'nav',
  'section',
  'summary',
]);

export function getTextContent(node: HtmlNode): string {
  if (typeof node === 'string') return node;
  if (node.name === 'br') return '\n';
  return node.children.map(getTextContent).join('');
}

const elementsOf = (nodes: readonly HtmlNode[]) =>
  nodes.filter((node): node is HtmlElement => typeof node !== 'string');

/** One blank between words, none at the ends of a line. A no-break space is no blank here. */
function tidy(runs: readonly Run[]): Run[] {
  const line: Run[] = [];
  const cutEnd = (blanks: RegExp) => {
    for (let last = line.at(-1); last && !last.element; last = line.at(-1)) {
      line.pop();
      const text = last.text.replace(blanks, '');
      if (text) return void line.push({ ...last, text });
    }
  };

  for (const run of runs) {
    const last = line.at(-1);
    const begins = !last || (!last.element && /[ \n]$/.test(last.text));
    const text = run.text.replace(/[ \t\r\f]+/g, ' ').replace(/^ /, begins ? '' : ' ');
    if (text === '\n') cutEnd(/ $/);
    if (run.element || text) line.push(run.element ? run : { ...run, text });
  }

  cutEnd(/[ \n]+$/);

  return line;
}

export function toBlocks(nodes: readonly HtmlNode[], own: OwnElements): Block[] {
  const blocks: Block[] = [];
  let runs: Run[] = [];

  const endLine = (tag: string) => {
    const tidied = tag === 'pre' ? runs : tidy(runs);
    // Editors leave paragraphs with a lone no-break space behind.
    if (tidied.some((run) => run.element || run.text.trim())) {
      blocks.push({ kind: 'text', tag, runs: tidied });
    }

    runs = [];
  };

  const block = (made: Block, tag: string) => {
    endLine(tag);
    blocks.push(made);
  };

  function walk(
    children: readonly HtmlNode[],
    tag: string,
    marks: readonly string[],
    href?: string,
  ) {
    for (const node of children) {
      if (typeof node === 'string') {
        runs.push({ text: tag === 'pre' ? node : node.replace(/\n/g, ' '), marks, href });
        continue;
      }

      const { name, attributes } = node;
      const renderedAs = own(name);
      if (renderedAs === 'inline') {
        runs.push({ text: getTextContent(node), marks, href, element: node });
      } else if (renderedAs === 'block') {
        block({ kind: 'own', element: node }, tag);
      } else if (name === 'br') {
        runs.push({ text: '\n', marks, href });
      } else if (name === 'hr') {
        block({ kind: 'line' }, tag);
      } else if (name === 'img') {
        if (attributes['src']) block({ kind: 'image', element: node, href }, tag);
      } else if (name === 'ul' || name === 'ol') {
        block(list(node, own), tag);
      } else if (name === 'blockquote') {
        block({ kind: 'quote', blocks: toBlocks(node.children, own) }, tag);
      } else if (name === 'table') {
        block({ kind: 'table', rows: rowsOf(node, own) }, tag);
      } else if (PARAGRAPHS.has(name) || BOXES.has(name)) {
        const inner = PARAGRAPHS.has(name) ? name : tag;
        endLine(tag);
        walk(node.children, inner, marks, href);
        endLine(inner);
      } else {
        walk(
          node.children,
          tag,
          name === 'a' || name === 'span' ? marks : [...marks, name],
          attributes['href'] ?? href,
        );
      }
    }
  }

  walk(nodes, 'p', []);
  endLine('p');

  return blocks;
}

function list({ name, attributes, children }: HtmlElement, own: OwnElements): Block {
  const items = elementsOf(children).map((item) =>
    toBlocks(item.name === 'li' ? item.children : [item], own),
  );
  return {
    kind: 'list',
    first: name === 'ol' ? Number.parseInt(attributes['start'] ?? '', 10) || 1 : null,
    items: items.filter((item) => item.length),
  };
}

function rowsOf(table: HtmlElement, own: OwnElements): Cell[][] {
  return elementsOf(table.children).flatMap((part) => {
    if (part.name !== 'tr') {
      return ['thead', 'tbody', 'tfoot'].includes(part.name) ? rowsOf(part, own) : [];
    }

    const cells = elementsOf(part.children).filter(({ name }) => name === 'td' || name === 'th');
    return [
      cells.map((cell) => ({
        header: cell.name === 'th',
        span: Math.min(Math.max(Number.parseInt(cell.attributes['colspan'] ?? '', 10) || 1, 1), 20),
        blocks: toBlocks(cell.children, own),
      })),
    ];
  });
}
