import { createContext, useContext } from 'react';

/** The chosen language, which `mavlin.i18n` provides. */
export const LocalizationContext = createContext<string | undefined>(undefined);

/**
 * A text, a time or a price in the chosen language, and again when another one is chosen:
 * `useTranslated(() => fromNow(article.timeCreated))`. What is bound with `connectStyle` follows
 * the language by itself.
 */
export function useTranslated<T>(write: () => T): T {
  useContext(LocalizationContext);
  return write();
}
