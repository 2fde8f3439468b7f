import { createElement, type ReactNode } from 'react';
import { after, I18n, priorities, setPriority, type App } from '@mavlin/core';
import { AppInitQueue, setQueueTargetComplete } from 'mavlin.application';
import { ext } from './ext';
import { LocalizationProvider } from './LocalizationContext';
import { applyLocale } from './services/applyLocale';
import { getTranslationsFromExtensions } from './services/mergeTranslations';
import { getActiveLocales, getSelectedLocale, getSettings, setLocale } from './state';

AppInitQueue.addExtension(ext());

export const appWillMount = setPriority((app: App): void => {
  I18n.translations = { ...I18n.translations, ...getTranslationsFromExtensions(app.getExtensions()) };
  app.getStore().dispatch(setQueueTargetComplete(ext()));
}, after(priorities.INIT));

export function appDidMount(app: App): void {
  const state = app.getState();
  const { locale: usual = 'en' } = getSettings(state);
  const kept = getSelectedLocale(state);
  const isOffered = !!kept && getActiveLocales(state).includes(kept);
  I18n.fallbacks = 'en';
  I18n.defaultLocale = 'en';
  applyLocale(isOffered ? kept : usual);
  if (!isOffered) app.getStore().dispatch(setLocale(usual));
}

export const renderProvider = setPriority((children: ReactNode) => createElement(LocalizationProvider, null, children), after(priorities.REDUX));
