import type { Category, Item } from '../../content';
import { search } from './search';

const PAGE = 20;
type Loose = Readonly<Record<string, unknown>>;

/** The ids of a category and of all below it: it shows their items, too. */
const branchOf = (id: string, categories: readonly Category[]): string[] => {
  const children = categories.filter(({ parent }) => parent === id);
  return [id, ...children.flatMap((child) => branchOf(child.id, categories))];
};

const valueAt = (item: Item, path: string): unknown =>
  path.split('.').reduce<unknown>((value, key) => (value as Loose | undefined)?.[key], item);

/**
 * Checks one filter of the URL, as `filter[id]=1,2`, `filter[place.id]=4` or
 * `filter[endTime][gt]=2026-01-05T13:30:00.000Z`.
 */
function passes(item: Item, key: string, wanted: string[]): boolean {
  const [, name = '', operator] = /^filter\[([^\]]+)\](?:\[(\w+)\])?/.exec(key) ?? [];
  if (!name || name === 'channels') return true;
  if (name === 'categories') {
    return item.categories.some((category) => wanted.includes(category));
  }

  const value = valueAt(item, name);
  if (operator) {
    if (value === undefined) return true;
    return operator === 'gt' ? String(value) > wanted[0]! : String(value) < wanted[0]!;
  }

  return wanted.includes(String(value));
}

const compare = (a: unknown, b: unknown): number =>
  typeof a === 'number' && typeof b === 'number'
    ? a - b
    : String(a).localeCompare(String(b), undefined, { numeric: true });

function inOrder(items: readonly Item[], sort: string, position: Loose): readonly Item[] {
  const field = sort.replace('-', '');
  const distance = (item: Item) =>
    Math.hypot(
      ...['latitude', 'longitude'].map(
        (axis) => Number(valueAt(item, `location.${axis}`)) - Number(position[axis]),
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
 * Applies the filters, the search, the order and the page in a URL. `next` is the next page's URL.
 */
export async function select(
  items: readonly Item[],
  url: URL,
  categories: readonly Category[],
  language = 'en',
): Promise<{ items: readonly Item[]; next: string | null }> {
  const parameters = url.searchParams;
  const query = (parameters.get('query') ?? '').trim();
  const filters = [...new Set(parameters.keys())]
    .filter((key) => key.startsWith('filter'))
    .map((key) => {
      const wanted = parameters.getAll(key).flatMap((value) => value.split(','));
      const isCategory = key === 'filter[categories]';
      return [key, isCategory ? wanted.flatMap((id) => branchOf(id, categories)) : wanted] as const;
    });
  // Items that only try out the app are in categories of their own. A search in all leaves them
  // out.
  const isSearchInAll = query && !parameters.has('filter[categories]');
  const isInApp = (item: Item) => categories.some(({ id }) => item.categories.includes(id));
  const isOffered = (item: Item) =>
    (!isSearchInAll || isInApp(item)) &&
    filters.every(([key, wanted]) => passes(item, key, wanted));
  const found = query ? await search(items, query, language, isOffered) : items.filter(isOffered);
  const sort = parameters.get('sort') ?? '';
  // A search gives the best matches first: the editors' own order would hide them.
  const isInOrder = query && (!sort || sort === 'manual');
  const sorted = isInOrder ? found : inOrder(found, sort, Object.fromEntries(parameters));
  const limit = Number(parameters.get('page[limit]') ?? PAGE);
  const offset = Number(parameters.get('page[offset]') ?? 0);

  const next = new URL(url);
  next.searchParams.set('page[offset]', String(offset + limit));

  return {
    items: sorted.slice(offset, offset + limit),
    next: offset + limit < found.length ? next.href : null,
  };
}
