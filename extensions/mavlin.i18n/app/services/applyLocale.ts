import { I18n } from '@mavlin/core';
import { setPageLanguage } from '@mavlin/device';
import { setDateLocale } from './dates';

/** Switches texts, dates and the browser's page to this language. */
export function applyLocale(locale: string): void {
  I18n.locale = locale;
  setDateLocale(locale);
  setPageLanguage(locale);
}
