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

/** Stores the items of a document, but no list of them. */
export const storeItems = (document: object, from: string): VorsaAction => ({
  type: BATCH,
  payload: fetched(readDocument(document, from).all),
});

/**
 * Stores a loaded document as one change of the state: the items in the storages of their types,
 * and the ids and links in the list that was requested.
 */
export function storeDocument(document: object, meta: VorsaMeta): VorsaAction {
  const { data, all, links, meta: documentMeta } = readDocument(document, meta.schema ?? '');
  return {
    type: BATCH,
    payload: [
      ...fetched(all),
      { type: REFERENCE_FETCHED, meta, payload: data },
      // Always both links, since the status is merged: the last page has no next one, and must not
      // keep the link of the page before.
      {
        type: REFERENCE_STATUS,
        meta,
        payload: {
          links: { next: links.next ?? null, prev: links.prev ?? null },
          ...(documentMeta && { meta: documentMeta }),
        },
      },
    ],
  };
}

/** Stores a document as if it had been loaded. */
export const loaded = (document: ResourceDocument, schema: string, tag = ''): VorsaAction =>
  storeDocument(document, { schema, tag });
