import { I18n, type Thunk } from '@mavlin/core';
import { startNewRelease } from '@mavlin/device';
import { languages } from '../tables';
import { fetchTexts } from './fetchTexts';
import { mergeTables } from './mergeTranslations';

/**
 * Puts the texts of a language into the lookup. Without them it reads English. Gives whether it can
 * be used now: texts that the app brings are only late when they don't come.
 */
export const loadLanguage =
  (locale: string): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    if (locale === I18n.defaultLocale) return true;
    const load = languages[locale];
    try {
      const texts = load ? await load() : await dispatch(fetchTexts(locale));
      I18n.translations = {
        ...I18n.translations,
        [locale]: mergeTables(I18n.translations[locale] ?? {}, texts),
      };
      return true;
    } catch (error) {
      console.warn(`The texts for "${locale}" could not be loaded; they stay English.`, error);
      void startNewRelease(error);
      return !load;
    }
  };
