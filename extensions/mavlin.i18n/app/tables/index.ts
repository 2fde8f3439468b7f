import type { TranslationTable } from '@mavlin/core';

/** The texts of a language, once dates can be written in it too. */
async function load(
  texts: Promise<{ default: TranslationTable }>,
  dates: Promise<unknown>,
): Promise<TranslationTable> {
  const [{ default: table }] = await Promise.all([texts, dates]);
  return table;
}

/** The languages that the app brings with it beside English. Each loads when it is needed. */
export const languages: Readonly<Record<string, () => Promise<TranslationTable>>> = {
  sv: () => load(import('./sv.json'), import('../dates/sv')),
  hi: () => load(import('./hi.json'), import('../dates/hi')),
  es: () => load(import('./es.json'), import('dayjs/locale/es')),
  bn: () => load(import('./bn.json'), import('../dates/bn')),
  ar: () => load(import('./ar.json'), import('../dates/ar')),
  pt: () => load(import('./pt.json'), import('dayjs/locale/pt')),
};
