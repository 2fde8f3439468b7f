import { I18n } from '@mavlin/core';
import { cloneStatus, type Reference } from '@mavlin/vorsa-io';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { ext } from '../ext';
import type { Category } from '../state';

type Categories = readonly Category[];
const ALL: readonly Reference[] = [];

// The selector runs after every action: a new array each time would re-render the screen. The texts
// are looked up in the language of the app, so another one makes a new array.
const translate = weakMapMemoize(
  (categories: Categories, visible: readonly Reference[], _locale: string): Categories => {
    const shown = categories
      .filter(({ id }) => !visible.length || visible.some((category) => category.id === id))
      .map((category) => ({
        ...category,
        name: I18n.t(ext(`categories.${category.id}`), { defaultValue: category.name ?? '' }),
      }));
    cloneStatus(categories, shown);

    return shown;
  },
);

/**
 * The visible categories of a shortcut, with translated names. An empty `visible` means all of
 * them.
 */
export const getCategoriesToDisplay = (
  categories: Categories,
  visible: readonly Reference[] = ALL,
): Categories => translate(categories, visible, I18n.locale);
