import type { ReactNode } from 'react';
import { LocalizationContext } from '@mavlin/core';
import { useSelector } from 'react-redux';
import { getSelectedLocale } from './state';

export { LocalizationContext };

export const LocalizationProvider = ({ children }: { children?: ReactNode }) => (
  <LocalizationContext value={useSelector(getSelectedLocale)}>{children}</LocalizationContext>
);
