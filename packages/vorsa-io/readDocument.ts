import { isRecord } from '@mavlin/values';
import type { Reference, Relationship, Resource } from './resources';

type Loose = Readonly<Record<string, unknown>>;

/** Whether the body can be a JSON:API document at all. */
export const isDocument = (body: unknown): body is Loose => isRecord(body) && 'data' in body;

const isReference = (value: unknown): value is Reference =>
  isRecord(value) && typeof value['id'] === 'string' && typeof value['type'] === 'string';

function isRelationship(value: unknown): value is Relationship {
  if (!isRecord(value)) return false;
  const { data } = value;
  return (
    data === null ||
    data === undefined ||
    (Array.isArray(data) ? data.every(isReference) : isReference(data))
  );
}

// A field that was left empty comes as null or not at all. For screens it is always absent, so that
// their defaults apply.
function hasEmptyField(attributes: Loose): boolean {
  for (const name in attributes) if (attributes[name] === null) return true;
  return false;
}

const withoutEmptyFields = (attributes: Loose): Loose =>
  Object.fromEntries(Object.entries(attributes).filter(([, value]) => value !== null));

const areUsableAttributes = (attributes: unknown): boolean =>
  attributes === undefined || (isRecord(attributes) && !hasEmptyField(attributes));

/** Whether an item can be kept as it came. */
function isResource(value: unknown): value is Resource {
  if (!isReference(value)) return false;
  const { attributes, relationships } = value as unknown as Loose;
  if (!areUsableAttributes(attributes)) return false;
  if (relationships === undefined) return true;
  if (!isRecord(relationships)) return false;
  for (const name in relationships) if (!isRelationship(relationships[name])) return false;

  return true;
}

/** Some services count their items, and give the number as the id. */
function repairReference(value: unknown): Reference | undefined {
  const { id, type } = isRecord(value) ? value : NOTHING;
  return typeof type === 'string' && ['string', 'number'].includes(typeof id)
    ? { id: String(id), type }
    : undefined;
}

/** What can be kept of any other item. Without id and type there is nothing to find it by. */
function repair(value: unknown): Resource | undefined {
  const reference = repairReference(value);
  if (!reference) return undefined;
  const { attributes, relationships } = value as Loose;
  return {
    ...reference,
    ...(isRecord(attributes) && { attributes: withoutEmptyFields(attributes) }),
    ...(isRecord(relationships) && {
      relationships: Object.fromEntries(
        Object.entries(relationships).map(([name, given]) => [name, repairRelationship(given)]),
      ),
    }),
  };
}

const NOTHING: Loose = {};

function repairRelationship(value: unknown): Relationship {
  const data = isRecord(value) ? value['data'] : undefined;
  return {
    data: Array.isArray(data)
      ? data.flatMap((one) => repairReference(one) ?? [])
      : (repairReference(data) ?? null),
  };
}

/** The parts of an outside document, each checked. `from` names it in the log. */
export function readDocument(document: object, from: string) {
  const { data: main, included, links, meta } = document as Loose;
  let lost = 0;

  const read = (value: unknown): readonly Resource[] => {
    const items: Resource[] = [];
    for (const given of Array.isArray(value) ? value : value ? [value] : []) {
      const item = isResource(given) ? given : repair(given);
      if (item) items.push(item);
      else lost++;
    }

    return items;
  };

  const data = read(main);
  const all = [...data, ...read(included)];
  if (lost) console.warn(`${from}: ${lost} items without id or type are left out.`);
  const { next, prev } = isRecord(links) ? links : NOTHING;

  return {
    data,
    all,
    links: { next: readLink(next), prev: readLink(prev) },
    meta: isRecord(meta) ? meta : undefined,
  };
}

/** A link is an address, or a record that holds it. */
const readLink = (link: unknown): string | undefined =>
  isRecord(link) ? readLink(link['href']) : typeof link === 'string' ? link : undefined;
