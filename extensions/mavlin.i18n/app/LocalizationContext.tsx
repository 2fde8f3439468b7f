import { createContext, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { getSelectedLocale } from './state';

/** The chosen language, for components whose texts must follow it. */
export const LocalizationContext = createContext<string | undefined>(undefined);

export const LocalizationProvider = ({ children }: { children?: ReactNode }) => (
  <LocalizationContext value={useSelector(getSelectedLocale)}>{children}</LocalizationContext>
);
