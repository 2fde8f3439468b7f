import type { App, AppMiddleware, UnknownAction } from '@mavlin/core';
import { storage } from '@mavlin/device';
import { isRecord } from '@mavlin/vorsa-io';
import { getAllShortcuts } from 'mavlin.application';
import {
  DELETE_FAVORITE_ITEM,
  getFavoriteCollection,
  loadFavoritesSchemas,
  SAVE_FAVORITE_ITEM,
  saveFavorite,
  type FavoriteItem,
} from '../state';

const isFavorite = (value: unknown): value is FavoriteItem =>
  isRecord(value) && typeof value['id'] === 'string';

async function readFavorites(schema: string): Promise<readonly FavoriteItem[]> {
  try {
    const saved: unknown = JSON.parse((await storage.getItem(schema)) ?? '[]');
    if (Array.isArray(saved)) return saved.filter(isFavorite);
  } catch {
    // Told below, like everything else that is no list.
  }

  console.warn(`${schema}: its favourites on this device can't be read.`);

  return [];
}

/**
 * Finds out what can be a favourite. Favourites that only the device knows join those of the store.
 */
export async function appDidMount(app: App): Promise<void> {
  const { dispatch, getState } = app.getStore();
  const named = getAllShortcuts(getState()).flatMap(
    ({ settings }) => (settings['favoritesSchemas'] ?? []) as string | readonly string[],
  );
  const schemas = [...new Set(named)];
  if (schemas.length) {
    dispatch(loadFavoritesSchemas(Object.fromEntries(schemas.map((schema) => [schema, true]))));
  }

  await Promise.all(
    schemas.map(async (schema) => {
      const saved = await readFavorites(schema);
      if (saved.length) dispatch(saveFavorite(saved, schema));
    }),
  );
}

/** Writes each changed list to the device, under the name of its type. */
export const middleware: AppMiddleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    const result = next(action);
    const { type, payload } = action as UnknownAction;
    if (type === SAVE_FAVORITE_ITEM || type === DELETE_FAVORITE_ITEM) {
      const { schema } = payload as { schema: string };
      storage
        .setItem(schema, JSON.stringify(getFavoriteCollection(schema, getState())))
        .catch(console.warn);
    }

    return result;
  };
