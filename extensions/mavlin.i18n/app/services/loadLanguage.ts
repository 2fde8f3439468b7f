import { I18n, type Thunk } from '@mavlin/core';
import { startNewRelease } from '@mavlin/device';
import { languages } from '../tables';
import { fetchTexts } from './fetchTexts';
import { mergeTables } from './mergeTranslations';

/**
 * Loads the texts of a language, and returns whether the app can switch to it. After a failure it
 * can't, if the texts are part of the app: they will load later. Any other language is then used
 * with English texts.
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
