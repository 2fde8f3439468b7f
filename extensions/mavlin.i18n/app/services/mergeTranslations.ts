import { extractNamedExports, type ExtensionTable, type TranslationTable } from '@mavlin/core';

export type Translations = Readonly<Record<string, TranslationTable>>;

export const isGroup = (value: unknown): value is TranslationTable =>
  typeof value === 'object' && value !== null;

type Table = Record<string, string | TranslationTable>;

function mergeInto(target: Table, source: TranslationTable): void {
  for (const [key, value] of Object.entries(source)) {
    if (!isGroup(value)) {
      target[key] = value;
      continue;
    }

    // Not only `target[key]`: a key such as "constructor" exists on every object.
    const existing = Object.hasOwn(target, key) ? target[key] : undefined;
    const group = (isGroup(existing) ? existing : {}) as Table;
    target[key] = group;
    mergeInto(group, value);
  }
}

/** Merges tables of texts at every depth, including the forms of a plural. Later tables win. */
export function mergeTables(...tables: readonly TranslationTable[]): TranslationTable {
  const merged = {};
  for (const table of tables) mergeInto(merged, table);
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

/** The texts that the extensions export. */
export const getTranslationsFromExtensions = (
  extensions: ExtensionTable,
): readonly Translations[] =>
  Object.values(extractNamedExports(extensions, 'mavlin')).map(({ i18n }) => i18n.translations);
