import type { Reference, Relationship, Resource, ResourceDocument } from './resources';

type Loose = Readonly<Record<string, unknown>>;
const isRecord = (value: unknown): value is Loose => typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether the body can be a JSON:API document at all. */
export const isDocument = (body: unknown): body is Loose => isRecord(body) && 'data' in body;

const readId = (value: Loose): Reference | undefined =>
  (typeof value['id'] === 'string' || typeof value['id'] === 'number') && typeof value['type'] === 'string' ? { id: String(value['id']), type: value['type'] } : undefined;

const isReference = (value: unknown): value is Reference => isRecord(value) && typeof value['id'] === 'string' && typeof value['type'] === 'string';

/** A relationship whose references can be followed; what is missing or broken in it is left out. */
function readRelationship(value: unknown): Relationship {
  const data = isRecord(value) ? value['data'] : undefined;
  if (Array.isArray(data)) return data.every(isReference) ? { data } : { data: data.filter(isReference) };
  return { data: isReference(data) ? data : null };
}

function readItem(value: unknown, from: string): Resource | undefined {
  const reference = isRecord(value) ? readId(value) : undefined;
  if (!reference || !isRecord(value)) {
    console.warn(`${from}: an item without id or type is left out.`);
    return undefined;
  }
  const { attributes, relationships } = value;
  return {
    ...reference,
    ...(isRecord(attributes) && { attributes }),
    ...(isRecord(relationships) && {
      relationships: Object.fromEntries(Object.entries(relationships).map(([name, relationship]) => [name, readRelationship(relationship)])),
    }),
  };
}

export interface ReadDocument { data: readonly Resource[]; all: readonly Resource[]; links: ResourceDocument['links']; meta: ResourceDocument['meta'] }

/** The items of an outside document, each checked. `from` names it in the log. */
export function readDocument(document: Loose, from: string): ReadDocument {
  const list = (value: unknown): readonly Resource[] =>
    (Array.isArray(value) ? value : value ? [value] : []).map((item) => readItem(item, from)).filter((item) => item !== undefined);
  const data = list(document['data']);
  return {
    data,
    all: [...data, ...list(document['included'])],
    links: isRecord(document['links']) ? (document['links'] as ResourceDocument['links']) : undefined,
    meta: isRecord(document['meta']) ? document['meta'] : undefined,
  };
}
