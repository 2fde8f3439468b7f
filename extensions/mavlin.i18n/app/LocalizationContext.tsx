import type { ReactNode } from 'react';
import { I18n, LocalizationContext } from '@mavlin/core';
import { useSelector } from 'react-redux';

export { LocalizationContext };

/** Provides the language of the texts. `setLocale` changes it together with the state. */
export const LocalizationProvider = ({ children }: { children?: ReactNode }) => (
  <LocalizationContext value={useSelector(() => I18n.locale)}>{children}</LocalizationContext>
);
