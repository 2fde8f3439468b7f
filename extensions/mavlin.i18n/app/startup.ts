import { createElement, type ReactNode } from 'react';
import { after, I18n, priorities, setPriority, type App } from '@mavlin/core';
import { setQueueTargetComplete } from 'mavlin.application';
import { ext } from './ext';
import { LocalizationProvider } from './LocalizationContext';
import { applyLocale } from './services/applyLocale';
import { loadLanguage } from './services/loadLanguage';
import { getTranslationsFromExtensions, mergeTranslations } from './services/mergeTranslations';
import { getActiveLocales, getI18nSettings, getSelectedLocale, setLocale } from './state';
import en from './tables/en.json';

/** Runs before the first render, so that the app never appears in the wrong language. */
export const appWillMount = setPriority(async (app: App): Promise<void> => {
  const { dispatch } = app.getStore();
  const state = app.getState();
  I18n.translations = mergeTranslations(...getTranslationsFromExtensions(app.getExtensions()), {
    en,
  });

  const saved = getSelectedLocale(state);
  const locale = getActiveLocales(state).includes(saved)
    ? saved
    : (getI18nSettings(state).locale ?? I18n.defaultLocale);
  const isUsable = await dispatch(loadLanguage(locale));
  if (locale !== saved) dispatch(setLocale(locale));
  // Without its texts the app is in English until the user taps on the language.
  applyLocale(isUsable ? locale : I18n.defaultLocale);
  dispatch(setQueueTargetComplete(ext()));
}, after(priorities.INIT));

export const renderProvider = setPriority(
  (children: ReactNode) => createElement(LocalizationProvider, null, children),
  after(priorities.REDUX),
);
