import type { OneOrMany, UnknownAction } from '@mavlin/core';
import { ext } from '../ext';

export interface FavoriteItem {
  id: string;
  /** When it was added, in milliseconds. */
  timestamp: number;
}

/** The favourites of each type of content, in the order in which they were added. */
export type FavoriteItems = Readonly<Record<string, readonly FavoriteItem[] | undefined>>;

export const SAVE_FAVORITE_ITEM = ext('SAVE_FAVORITE_ITEM');
export const DELETE_FAVORITE_ITEM = ext('DELETE_FAVORITE_ITEM');

/** Adds one or several. What is a favourite already keeps its time and place. */
export const saveFavorite = (data: OneOrMany<FavoriteItem>, schema: string) => ({
  type: SAVE_FAVORITE_ITEM,
  payload: { data, schema },
});

export const deleteFavorite = (id: string, schema: string) => ({
  type: DELETE_FAVORITE_ITEM,
  payload: { id, schema },
});

export const LOAD_FAVORITE_ITEMS = ext('LOAD_FAVORITE_ITEMS');

/** All favourites of a type, as the device holds them. */
export const loadFavorites = (items: readonly FavoriteItem[], schema: string) => ({
  type: LOAD_FAVORITE_ITEMS,
  payload: { items, schema },
});

const NONE: FavoriteItems = {};

export function favoriteItems(state: FavoriteItems = NONE, action: UnknownAction): FavoriteItems {
  switch (action.type) {
    case LOAD_FAVORITE_ITEMS: {
      const { items, schema } = action['payload'] as ReturnType<typeof loadFavorites>['payload'];
      return { ...state, [schema]: items };
    }
    case SAVE_FAVORITE_ITEM: {
      const { data, schema } = action['payload'] as ReturnType<typeof saveFavorite>['payload'];
      const all = [state[schema] ?? [], data].flat();
      return {
        ...state,
        [schema]: all.filter(
          ({ id }, place) => all.findIndex((first) => first.id === id) === place,
        ),
      };
    }
    case DELETE_FAVORITE_ITEM: {
      const { id, schema } = action['payload'] as ReturnType<typeof deleteFavorite>['payload'];
      return { ...state, [schema]: (state[schema] ?? []).filter((favorite) => favorite.id !== id) };
    }
    default:
      return state;
  }
}
