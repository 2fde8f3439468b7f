import type { OneOrMany, UnknownAction } from '@mavlin/core';
import { createAction } from '@reduxjs/toolkit';
import { ext } from '../ext';

export interface FavoriteItem {
  id: string;
  /** When it was added, in milliseconds since 1970. */
  timestamp: number;
}

/** The favourites by content type, in the order in which they were added. */
export type FavoriteItems = Readonly<Record<string, readonly FavoriteItem[] | undefined>>;

/** Adds one or several favourites. Existing ones keep their timestamp and position. */
export const saveFavorite = createAction(
  ext('SAVE_FAVORITE_ITEM'),
  (data: OneOrMany<FavoriteItem>, schema: string) => ({ payload: { data, schema } }),
);

export const deleteFavorite = createAction(
  ext('DELETE_FAVORITE_ITEM'),
  (id: string, schema: string) => ({ payload: { id, schema } }),
);

/** Replaces all favourites of a content type. */
export const loadFavorites = createAction(
  ext('LOAD_FAVORITE_ITEMS'),
  (items: readonly FavoriteItem[], schema: string) => ({ payload: { items, schema } }),
);

const INITIAL_STATE: FavoriteItems = {};

export function favoriteItems(
  state: FavoriteItems = INITIAL_STATE,
  action: UnknownAction,
): FavoriteItems {
  if (loadFavorites.match(action)) {
    const { items, schema } = action.payload;
    return { ...state, [schema]: items };
  }

  if (saveFavorite.match(action)) {
    const { data, schema } = action.payload;
    const all = [state[schema] ?? [], data].flat();
    return {
      ...state,
      [schema]: all.filter(({ id }, index) => all.findIndex((first) => first.id === id) === index),
    };
  }

  if (deleteFavorite.match(action)) {
    const { id, schema } = action.payload;
    return { ...state, [schema]: (state[schema] ?? []).filter((favorite) => favorite.id !== id) };
  }

  return state;
}
