import type { TranslationTable } from '@mavlin/core';

/**
 * The languages that the app brings with it beside English. The browser loads each when it is
 * needed.
 */
export const languages: Readonly<Record<string, () => Promise<{ texts: TranslationTable }>>> = {
  sv: () => import('./sv'),
  hi: () => import('./hi'),
  es: () => import('./es'),
  bn: () => import('./bn'),
  ar: () => import('./ar'),
  pt: () => import('./pt'),
};
