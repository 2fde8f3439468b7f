import { isRecord } from '@mavlin/values';
import type { Reference, Relationship, Resource } from './resources';

type UnknownRecord = Readonly<Record<string, unknown>>;

const EMPTY: UnknownRecord = {};

/** Whether a response looks like a JSON:API document. Its parts may still be invalid. */
export const isDocument = (body: unknown): body is UnknownRecord =>
  isRecord(body) && 'data' in body;

const isReference = (value: unknown): value is Reference =>
  isRecord(value) && typeof value['id'] === 'string' && typeof value['type'] === 'string';

function isRelationship(value: unknown): value is Relationship {
  if (!isRecord(value)) return false;

  const { data } = value;
  if (data === null || data === undefined) return true;
  return Array.isArray(data) ? data.every(isReference) : isReference(data);
}

// Services send an empty field as null, or not at all. Screens always get it as absent, so that
// their defaults apply.
function hasEmptyField(attributes: UnknownRecord): boolean {
  for (const name in attributes) if (attributes[name] === null) return true;
  return false;
}

const withoutEmptyFields = (attributes: UnknownRecord): UnknownRecord =>
  Object.fromEntries(Object.entries(attributes).filter(([, value]) => value !== null));

const areUsableAttributes = (attributes: unknown): boolean =>
  attributes === undefined || (isRecord(attributes) && !hasEmptyField(attributes));

/** Whether an item is valid, and can be stored without a change. */
function isResource(value: unknown): value is Resource {
  if (!isReference(value)) return false;
  const { attributes, relationships } = value as unknown as UnknownRecord;
  if (!areUsableAttributes(attributes)) return false;
  if (relationships === undefined) return true;
  if (!isRecord(relationships)) return false;
  for (const name in relationships) if (!isRelationship(relationships[name])) return false;

  return true;
}

/** Returns a reference with a string as its id. Some services send a number. */
function repairReference(value: unknown): Reference | undefined {
  const { id, type } = isRecord(value) ? value : EMPTY;
  const hasId = typeof id === 'string' || typeof id === 'number';
  return hasId && typeof type === 'string' ? { id: String(id), type } : undefined;
}

/** Returns the valid parts of an item, or undefined if it has no id or type to find it by. */
function repair(value: unknown): Resource | undefined {
  const reference = repairReference(value);
  if (!reference) return undefined;
  const { attributes, relationships } = value as UnknownRecord;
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

function repairRelationship(value: unknown): Relationship {
  const data = isRecord(value) ? value['data'] : undefined;
  return {
    data: Array.isArray(data)
      ? data.flatMap((one) => repairReference(one) ?? [])
      : (repairReference(data) ?? null),
  };
}

/** Reads the valid parts of a JSON:API document. `from` names the document in the log. */
export function readDocument(document: object, from: string) {
  const { data: main, included, links, meta } = document as UnknownRecord;
  let lost = 0;

  const read = (value: unknown): readonly Resource[] => {
    if (!value) return [];

    const items: Resource[] = [];
    for (const given of Array.isArray(value) ? value : [value]) {
      const item = isResource(given) ? given : repair(given);
      if (item) items.push(item);
      else lost++;
    }

    return items;
  };

  const data = read(main);
  const all = [...data, ...read(included)];
  if (lost) console.warn(`${from}: ${lost} items without id or type are left out.`);
  const { next, prev } = isRecord(links) ? links : EMPTY;

  return {
    data,
    all,
    links: { next: readLink(next), prev: readLink(prev) },
    meta: isRecord(meta) ? meta : undefined,
  };
}

/** A link is a URL, or a record with the URL in it. */
function readLink(link: unknown): string | undefined {
  if (isRecord(link)) return readLink(link['href']);
  return typeof link === 'string' ? link : undefined;
}
