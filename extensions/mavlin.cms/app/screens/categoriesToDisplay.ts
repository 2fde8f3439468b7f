import { I18n } from '@mavlin/core';
import { cloneStatus, type Reference } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import type { Category } from '../state';

type Categories = readonly Category[];
const ALL: readonly Reference[] = [];

// The store asks after every action; a new list each time would re-render the screen.
const known = new WeakMap<
  readonly Reference[],
  WeakMap<Categories, { locale: string; shown: Categories }>
>();

/**
 * The categories that a shortcut shows, with their names in the user's language. An empty choice
 * means all.
 */
export function getCategoriesToDisplay(
  categories: Categories,
  visible: readonly Reference[] = ALL,
): Categories {
  const { locale } = I18n;
  let choices = known.get(visible);
  if (!choices) known.set(visible, (choices = new WeakMap()));
  const last = choices.get(categories);
  if (last?.locale === locale) return last.shown;

  const shown = categories
    .filter(({ id }) => !visible.length || visible.some((choice) => choice.id === id))
    .map((category) => ({
      ...category,
      name: I18n.t(ext(`categories.${category.id}`), { defaultValue: category.name ?? '' }),
    }));
  cloneStatus(categories, shown);
  choices.set(categories, { locale, shown });

  return shown;
}
