import { extractNamedExports, type ExtensionTable, type TranslationTable } from '@mavlin/core';

export type Translations = Readonly<Record<string, TranslationTable>>;

export const isGroup = (value: unknown): value is TranslationTable => typeof value === 'object' && value !== null;

/** The second table laid over the first, text by text; plurals too are merged form by form. */
export function mergeTables(under: TranslationTable = {}, over: TranslationTable): TranslationTable {
  const merged: Record<string, string | TranslationTable> = { ...under };
  for (const [key, value] of Object.entries(over)) {
    const old = merged[key];
    merged[key] = isGroup(value) ? mergeTables(isGroup(old) ? old : {}, value) : value;
  }
  return merged;
}

export const mergeTranslations = (under: Translations, over: Translations): Translations => ({
  ...under,
  ...Object.fromEntries(Object.entries(over).map(([locale, table]) => [locale, mergeTables(under[locale], table)])),
});

/** The texts that the extensions bring with them. */
export const getTranslationsFromExtensions = (extensions: ExtensionTable): Translations =>
  Object.values(extractNamedExports(extensions, 'mavlin')).reduce<Translations>((all, { i18n }) => mergeTranslations(all, i18n.translations), {});
