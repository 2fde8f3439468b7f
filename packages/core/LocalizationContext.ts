import { createContext, useContext } from 'react';

/** The chosen language, which `mavlin.i18n` provides. */
export const LocalizationContext = createContext<string | undefined>(undefined);

/**
 * Returns what `write` returns, and re-renders the component when the user chooses another
 * language: `useTranslated(() => fromNow(article.timeCreated))`. A component that is wrapped in
 * `connectStyle` re-renders by itself.
 */
export function useTranslated<T>(write: () => T): T {
  useContext(LocalizationContext);
  return write();
}
