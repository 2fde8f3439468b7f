import { I18n, type Thunk } from '@mavlin/core';
import { Toast } from '@mavlin/ui';
import { getSelectedLocale, localeChanged, setLocale } from '../state';
import { loadLanguage } from './loadLanguage';

let wanted = '';

/** The whole app in another language: its texts first, then the switch, then the content. */
export const changeLanguage =
  (locale: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    wanted = locale;
    if (!locale || locale === getSelectedLocale(getState())) return;
    const isUsable = await dispatch(loadLanguage(locale));
    // Whoever has meanwhile tapped another language means that one.
    if (wanted !== locale) return;
    if (!isUsable) {
      // Better the language that she has been reading than English.
      Toast.showError({ title: I18n.t('mavlin.application.networkErrorMessage') });
      return;
    }

    dispatch(setLocale(locale));
    dispatch(localeChanged());
  };
