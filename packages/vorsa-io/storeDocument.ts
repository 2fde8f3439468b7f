import { BATCH, OBJECT_FETCHED, REFERENCE_FETCHED, REFERENCE_STATUS, type VorsaAction, type VorsaMeta } from './actions';
import { readDocument, type ReadDocument } from './readDocument';
import type { ResourceDocument } from './resources';

const fetched = ({ all }: ReadDocument): VorsaAction[] => all.map((item) => ({ type: OBJECT_FETCHED, meta: { schema: item.type }, payload: item }));

/** The items of an answer, for the storages of their types. */
export const storeItems = (document: object, from: string): VorsaAction => ({ type: BATCH, payload: fetched(readDocument(document as never, from)) });

/** A loaded document as one change: its items for the storages, its references and links for the collection. */
export function storeDocument(document: object, meta: VorsaMeta): VorsaAction {
  const read = readDocument(document as never, meta.schema ?? '');
  const { links, meta: about } = read;
  return {
    type: BATCH,
    payload: [
      ...fetched(read),
      { type: REFERENCE_FETCHED, meta, payload: read.data },
      // Both links every time: a last page has none, and the page before must not lend it its own.
      { type: REFERENCE_STATUS, meta, payload: { links: { next: links?.['next'] ?? null, prev: links?.['prev'] ?? null }, ...(about && { meta: about }) } },
    ],
  };
}

/** Stores a document as if it had been loaded. */
export const loaded = (document: ResourceDocument, schema: string, tag = ''): VorsaAction => storeDocument(document, { schema, tag });
