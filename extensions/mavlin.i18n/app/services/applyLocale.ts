import { I18n } from '@mavlin/core';
import { setPageLanguage } from '@mavlin/device';
import { setDateLocale } from './dates';

/** From now on texts and dates are in this language. */
export function applyLocale(locale: string): void {
  I18n.locale = locale;
  setDateLocale(locale);
  setPageLanguage(locale);
}
