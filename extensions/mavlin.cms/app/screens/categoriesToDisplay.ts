import { I18n } from '@mavlin/core';
import { cloneStatus, type Reference } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import type { Category } from '../state';

type Categories = readonly Category[];
const ALL: readonly Reference[] = [];

// The selector runs after every action: a new array each time would re-render the screen.
const cache = new WeakMap<
  readonly Reference[],
  WeakMap<Categories, { locale: string; shown: Categories }>
>();

/**
 * The visible categories of a shortcut, with translated names. An empty `visible` means all of
 * them.
 */
export function getCategoriesToDisplay(
  categories: Categories,
  visible: readonly Reference[] = ALL,
): Categories {
  const { locale } = I18n;
  let cachedLists = cache.get(visible);
  if (!cachedLists) cache.set(visible, (cachedLists = new WeakMap()));
  const cached = cachedLists.get(categories);
  if (cached?.locale === locale) return cached.shown;

  const shown = categories
    .filter(({ id }) => !visible.length || visible.some((category) => category.id === id))
    .map((category) => ({
      ...category,
      name: I18n.t(ext(`categories.${category.id}`), { defaultValue: category.name ?? '' }),
    }));
  cloneStatus(categories, shown);
  cachedLists.set(categories, { locale, shown });

  return shown;
}
