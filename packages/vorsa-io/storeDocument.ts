import {
  BATCH,
  OBJECT_FETCHED,
  REFERENCE_FETCHED,
  REFERENCE_STATUS,
  type VorsaAction,
  type VorsaMeta,
} from './actions';
import { readDocument } from './readDocument';
import type { Resource, ResourceDocument } from './resources';

const fetched = (items: readonly Resource[]): VorsaAction[] =>
  items.map((item) => ({ type: OBJECT_FETCHED, meta: { schema: item.type }, payload: item }));

/** The items of an answer, for the storages of their types. */
export const storeItems = (document: object, from: string): VorsaAction => ({
  type: BATCH,
  payload: fetched(readDocument(document, from).all),
});

/**
 * A loaded document as one change: its items for the storages, its references and links for the
 * list.
 */
export function storeDocument(document: object, meta: VorsaMeta): VorsaAction {
  const { data, all, links, meta: about } = readDocument(document, meta.schema ?? '');
  return {
    type: BATCH,
    payload: [
      ...fetched(all),
      { type: REFERENCE_FETCHED, meta, payload: data },
      // Both links every time: a last page has none, and the page before must not lend it its own.
      {
        type: REFERENCE_STATUS,
        meta,
        payload: {
          links: { next: links.next ?? null, prev: links.prev ?? null },
          ...(about && { meta: about }),
        },
      },
    ],
  };
}

/** Stores a document as if it had been loaded. */
export const loaded = (document: ResourceDocument, schema: string, tag = ''): VorsaAction =>
  storeDocument(document, { schema, tag });
