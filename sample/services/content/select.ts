import type { Category, Item } from '../../content';

const PAGE = 20;
type Loose = Readonly<Record<string, unknown>>;

/** A category and all below it: what stands there also shows in it. */
const branchOf = (id: string, categories: readonly Category[]): string[] => {
  const children = categories.filter(({ parent }) => parent === id);
  return [id, ...children.flatMap((child) => branchOf(child.id, categories))];
};

const valueAt = (item: Item, path: string): unknown =>
  path.split('.').reduce<unknown>((value, key) => (value as Loose | undefined)?.[key], item);

/**
 * One filter of the address, as `filter[id]=1,2`, `filter[place.id]=4` or
 * `filter[endTime][gt]=2026-01-05T13:30:00.000Z`.
 */
function passes(item: Item, key: string, wanted: string[]): boolean {
  const [, name = '', how] = /^filter\[([^\]]+)\](?:\[(\w+)\])?/.exec(key) ?? [];
  if (!name || name === 'channels') return true;
  if (name === 'categories') {
    return item.categories.some((category) => wanted.includes(category));
  }

  const value = valueAt(item, name);
  if (how) {
    return (
      value === undefined ||
      (how === 'gt' ? String(value) > wanted[0]! : String(value) < wanted[0]!)
    );
  }

  return wanted.includes(String(value));
}

const compare = (a: unknown, b: unknown): number =>
  typeof a === 'number' && typeof b === 'number'
    ? a - b
    : String(a).localeCompare(String(b), undefined, { numeric: true });

function inOrder(items: readonly Item[], sort: string, here: Loose): readonly Item[] {
  const field = sort.replace('-', '');
  const distance = (item: Item) =>
    Math.hypot(
      ...['latitude', 'longitude'].map(
        (axis) => Number(valueAt(item, `location.${axis}`)) - Number(here[axis]),
      ),
    );
  const value = (item: Item) =>
    field === 'location' ? distance(item) : (valueAt(item, field) ?? valueAt(item, 'title'));
  const sorted =
    field === 'manual' || !field
      ? [...items]
      : items.toSorted((a, b) => compare(value(a), value(b)));

  return sort.startsWith('-') ? sorted.reverse() : sorted;
}

/**
 * What can be found by a search: neither the names of fields and pictures nor those of HTML's
 * elements.
 */
const textOf = (item: Item) =>
  JSON.stringify(Object.values(item))
    .replace(/<[^>]*>|"[\w-]+\.webp"|\\n/g, ' ')
    .replace(/ +/g, ' ')
    .toLowerCase();

/** How much of what was asked a text holds, in letters: long words say more than short ones. */
const matchOf = (text: string, words: readonly string[]): number =>
  words.filter((word) => text.includes(word)).join('').length;

/**
 * What was asked, word for word. If nothing has that, what holds nearly as much of it as the best:
 * nobody who asks in a sentence finds nothing.
 */
function search(items: readonly Item[], words: readonly string[]): readonly Item[] {
  const exact = items.filter((item) => textOf(item).includes(words.join(' ')));
  if (exact.length) return exact;

  const matches = items.map((item) => matchOf(textOf(item), words));
  const least = Math.max(1, Math.max(...matches) * 0.6);
  return items.filter((_item, index) => matches[index]! >= least);
}

/** What has the words in its title or keywords stands before what only mentions them. */
function bestFirst(items: readonly Item[], words: readonly string[]): readonly Item[] {
  const subjectOf = (item: Item) =>
    `${valueAt(item, 'title')} ${valueAt(item, 'keywords') ?? ''}`.toLowerCase();
  return items.toSorted((a, b) => matchOf(subjectOf(b), words) - matchOf(subjectOf(a), words));
}

/** What an address asks for: filters, search, order and page, and the address of the next page. */
export function select(
  items: readonly Item[],
  address: URL,
  categories: readonly Category[],
): { items: readonly Item[]; next: string | null } {
  const asked = address.searchParams;
  const words = (asked.get('query') ?? '').toLowerCase().split(/\s+/).filter(Boolean);
  const filters = [...new Set(asked.keys())]
    .filter((key) => key.startsWith('filter'))
    .map((key) => {
      const wanted = asked.getAll(key).flatMap((value) => value.split(','));
      const isCategory = key === 'filter[categories]';
      return [key, isCategory ? wanted.flatMap((id) => branchOf(id, categories)) : wanted] as const;
    });
  const offered = items.filter((item) =>
    filters.every(([key, wanted]) => passes(item, key, wanted)),
  );
  const found = words.length ? search(offered, words) : offered;
  const sort = asked.get('sort') ?? '';
  const limit = Number(asked.get('page[limit]') ?? PAGE);
  const offset = Number(asked.get('page[offset]') ?? 0);

  const next = new URL(address);
  next.searchParams.set('page[offset]', String(offset + limit));

  return {
    items: (words.length && !sort
      ? bestFirst(found, words)
      : inOrder(found, sort, Object.fromEntries(asked))
    ).slice(offset, offset + limit),
    next: offset + limit < found.length ? next.href : null,
  };
}
