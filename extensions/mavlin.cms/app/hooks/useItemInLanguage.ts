import { useCallback, useContext, useRef } from 'react';
import { LocalizationContext, type AppDispatch } from '@mavlin/core';
import { find, inBackground, QUIET } from '@mavlin/vorsa-io';
import { useFocusEffect } from '@react-navigation/native';
import { useDispatch } from 'react-redux';

/**
 * Loads an open item anew when another language is chosen. The list that it came from may not be
 * there any more, or not hold it in that language.
 */
export function useItemInLanguage(schema: string, id: string | undefined): void {
  const dispatch = useDispatch<AppDispatch>();
  const locale = useContext(LocalizationContext);
  const shownIn = useRef<string | null>(locale);

  const follow = useCallback(() => {
    if (!id || shownIn.current === locale) return;
    shownIn.current = locale;

    const loading = dispatch(
      find(schema, 'open', { query: { 'filter[id]': id } }, { [QUIET]: true }),
    );

    // What has failed is tried again at the next visit: there is no button for it.
    inBackground(
      loading.catch((error: unknown) => {
        shownIn.current = null;
        throw error;
      }),
    );
  }, [dispatch, schema, id, locale]);

  useFocusEffect(follow);
}
