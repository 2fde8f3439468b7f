import { I18n, type Thunk } from '@mavlin/core';
import { languages } from '../tables';
import { fetchTexts } from './fetchTexts';
import { mergeTables } from './mergeTranslations';

/**
 * Puts the texts of a language into the lookup. Without them it reads English, until it is chosen
 * again or the app starts anew.
 */
export const loadLanguage =
  (locale: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (locale === I18n.defaultLocale) return;
    try {
      const texts = (await languages[locale]?.())?.texts ?? (await dispatch(fetchTexts(locale)));
      I18n.translations = {
        ...I18n.translations,
        [locale]: mergeTables(I18n.translations[locale] ?? {}, texts),
      };
    } catch (error) {
      console.warn(`The texts for "${locale}" could not be loaded; they stay English.`, error);
    }
  };
