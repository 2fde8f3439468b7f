import type { Thunk } from '@mavlin/core';
import { getSelectedLocale, localeChanged, setLocale } from '../state';
import { loadLanguage } from './loadLanguage';

let wanted = '';

/** The whole app in another language: its texts first, then the switch, then the content. */
export const changeLanguage =
  (locale: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    wanted = locale;
    if (locale === getSelectedLocale(getState())) return;
    await dispatch(loadLanguage(locale));
    // Whoever has meanwhile tapped another language means that one.
    if (wanted !== locale) return;
    dispatch(setLocale(locale));
    dispatch(localeChanged());
  };
