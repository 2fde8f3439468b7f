import { extractNamedExports, type ExtensionTable, type TranslationTable } from '@mavlin/core';

export type Translations = Readonly<Record<string, TranslationTable>>;

export const isGroup = (value: unknown): value is TranslationTable =>
  typeof value === 'object' && value !== null;

type Table = Record<string, string | TranslationTable>;

function add(merged: Table, table: TranslationTable): void {
  for (const [key, value] of Object.entries(table)) {
    // A text may have the name of something that every object has.
    const old = Object.hasOwn(merged, key) ? merged[key] : undefined;
    if (isGroup(value)) add((merged[key] = isGroup(old) ? old : {}) as Table, value);
    else merged[key] = value;
  }
}

/**
 * The later tables laid over the earlier ones, text by text; plurals too are merged form by form.
 */
export function mergeTables(...tables: readonly TranslationTable[]): TranslationTable {
  const merged = {};
  for (const table of tables) add(merged, table);
  return merged;
}

export function mergeTranslations(...all: readonly Translations[]): Translations {
  const locales = new Set(all.flatMap(Object.keys));
  return Object.fromEntries(
    Array.from(locales, (locale) => [
      locale,
      mergeTables(...all.map((translations) => translations[locale] ?? {})),
    ]),
  );
}

/** The texts that the extensions bring with them. */
export const getTranslationsFromExtensions = (
  extensions: ExtensionTable,
): readonly Translations[] =>
  Object.values(extractNamedExports(extensions, 'mavlin')).map(({ i18n }) => i18n.translations);
