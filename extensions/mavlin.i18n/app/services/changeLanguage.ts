import { I18n, type Thunk } from '@mavlin/core';
import { Toast } from '@mavlin/ui';
import { getSelectedLocale, localeChanged, setLocale } from '../state';
import { loadLanguage } from './loadLanguage';

/** The language that the user has tapped last. */
let requestedLocale = '';

/** Switches the app to another language as soon as its texts have been loaded. */
export const changeLanguage =
  (locale: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    requestedLocale = locale;
    // The texts of the selected language may have failed to load when the app started.
    const isCurrent = locale === getSelectedLocale(getState()) && locale === I18n.locale;
    if (!locale || isCurrent) return;
    const isUsable = await dispatch(loadLanguage(locale));
    if (requestedLocale !== locale) return;

    if (!isUsable) {
      // Stays in the current language, since the new one would show English texts.
      Toast.showError({ title: I18n.t('mavlin.application.networkErrorMessage') });
      return;
    }

    dispatch(setLocale(locale));
    dispatch(localeChanged());
  };
