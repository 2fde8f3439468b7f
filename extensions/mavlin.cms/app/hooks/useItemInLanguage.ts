import { useContext, useEffect, useRef } from 'react';
import { LocalizationContext, type AppDispatch } from '@mavlin/core';
import { find, inBackground, QUIET } from '@mavlin/vorsa-io';
import { useDispatch } from 'react-redux';

/**
 * Loads an open item anew when another language is chosen. The list that it came from may not be
 * there any more, or not hold it in that language.
 */
export function useItemInLanguage(schema: string, id: string | undefined): void {
  const dispatch = useDispatch<AppDispatch>();
  const locale = useContext(LocalizationContext);
  const shownIn = useRef(locale);

  useEffect(() => {
    if (!id || shownIn.current === locale) return;
    shownIn.current = locale;
    inBackground(
      dispatch(find(schema, 'open', { query: { 'filter[id]': id } }, { [QUIET]: true })),
    );
  }, [dispatch, schema, id, locale]);
}
