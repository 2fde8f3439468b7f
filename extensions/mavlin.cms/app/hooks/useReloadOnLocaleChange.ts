import { useCallback, useContext, useRef } from 'react';
import { LocalizationContext, type AppDispatch } from '@mavlin/core';
import { find, inBackground, QUIET } from '@mavlin/vorsa-io';
import { useFocusEffect } from '@react-navigation/native';
import { useDispatch } from 'react-redux';

/**
 * Reloads the item of a details screen after a change of the language. Reloading the lists is not
 * enough: the one that contained the item may be gone, or not contain it in the new language.
 */
export function useReloadOnLocaleChange(schema: string, id: string | undefined): void {
  const dispatch = useDispatch<AppDispatch>();
  const locale = useContext(LocalizationContext);
  const loadedLocale = useRef<string | null>(locale);

  const reloadInLanguage = useCallback(() => {
    if (!id || loadedLocale.current === locale) return;
    loadedLocale.current = locale;

    const request = dispatch(
      find(schema, 'open', { query: { 'filter[id]': id } }, { [QUIET]: true }),
    );

    // After a failure the item is requested again when the screen gets the focus the next time.
    inBackground(
      request.catch((error: unknown) => {
        loadedLocale.current = null;
        throw error;
      }),
    );
  }, [dispatch, schema, id, locale]);

  useFocusEffect(reloadInLanguage);
}
