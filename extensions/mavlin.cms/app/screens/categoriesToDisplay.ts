import { I18n } from '@mavlin/core';
import { cloneStatus, type Reference } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import type { Category } from '../state';

interface Shown { visible: readonly Reference[]; locale: string; categories: readonly Category[] }
// The store asks after every action; a new list each time would draw the screen anew.
const lastShown = new WeakMap<readonly Category[], Shown>();
const ALL: readonly Reference[] = [];

/** The categories that a shortcut shows, with their names in the user's language. An empty choice means all. */
export function getCategoriesToDisplay(categories: readonly Category[], visible: readonly Reference[] = ALL): readonly Category[] {
  const last = lastShown.get(categories);
  if (last?.visible === visible && last.locale === I18n.locale) return last.categories;
  const shown = categories
    .filter(({ id }) => !visible.length || visible.some((choice) => choice.id === id))
    .map((category) => ({ ...category, name: I18n.t(ext(`categories.${category.id}`), { defaultValue: category.name }) }));
  cloneStatus(categories, shown);
  lastShown.set(categories, { visible, locale: I18n.locale, categories: shown });
  return shown;
}
