import type { Category, Item } from '../../content';
import { search } from './search';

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

/** What an address asks for: filters, search, order and page, and the address of the next page. */
export async function select(
  items: readonly Item[],
  address: URL,
  categories: readonly Category[],
  language = 'en',
): Promise<{ items: readonly Item[]; next: string | null }> {
  const asked = address.searchParams;
  const question = (asked.get('query') ?? '').trim();
  const filters = [...new Set(asked.keys())]
    .filter((key) => key.startsWith('filter'))
    .map((key) => {
      const wanted = asked.getAll(key).flatMap((value) => value.split(','));
      const isCategory = key === 'filter[categories]';
      return [key, isCategory ? wanted.flatMap((id) => branchOf(id, categories)) : wanted] as const;
    });
  const isOffered = (item: Item) => filters.every(([key, wanted]) => passes(item, key, wanted));
  const found = question
    ? await search(items, question, language, isOffered)
    : items.filter(isOffered);
  const sort = asked.get('sort') ?? '';
  // What was searched for comes with the best first, and not as editors have arranged it.
  const isInOrder = question && (!sort || sort === 'manual');
  const sorted = isInOrder ? found : inOrder(found, sort, Object.fromEntries(asked));
  const limit = Number(asked.get('page[limit]') ?? PAGE);
  const offset = Number(asked.get('page[offset]') ?? 0);

  const next = new URL(address);
  next.searchParams.set('page[offset]', String(offset + limit));

  return {
    items: sorted.slice(offset, offset + limit),
    next: offset + limit < found.length ? next.href : null,
  };
}
