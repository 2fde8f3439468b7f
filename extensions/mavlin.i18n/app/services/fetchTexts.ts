import type { Thunk, TranslationTable } from '@mavlin/core';
import { createRequest, type SuccessAction } from '@mavlin/vorsa-io';
import { ext } from '../ext';
import { getI18nSettings } from '../state';
import { isGroup, mergeTables } from './mergeTranslations';

const getTable = (endpoint: string) =>
  createRequest<SuccessAction>(
    { endpoint, method: 'GET', headers: { Accept: 'application/json' } },
    [ext('TABLE_REQUEST'), ext('TABLE_SUCCESS'), ext('TABLE_ERROR')],
  );

/**
 * The texts of a language that the app does not bring: the configuration says where they lie, and
 * what the shortcuts are called.
 */
export const fetchTexts =
  (locale: string): Thunk<Promise<TranslationTable>> =>
  async (dispatch, getState) => {
    const { translations = {}, shortcuts = {} } = getI18nSettings(getState());
    const address = translations[locale];
    if (!address) {
      throw new Error('The app brings none, and its configuration names no address for them.');
    }

    const { payload } = await dispatch(getTable(address));
    if (!isGroup(payload)) throw new Error(`There are no texts at ${address}.`);
    const titles = Object.entries(shortcuts).flatMap(([id, title]) =>
      title[locale] ? [[id, title[locale]]] : [],
    );

    return mergeTables(payload, {
      mavlin: { navigation: { shortcuts: Object.fromEntries(titles) } },
    });
  };
