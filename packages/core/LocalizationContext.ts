import { createContext } from 'react';

/** The chosen language, which `mavlin.i18n` provides. Styled components follow it by themselves. */
export const LocalizationContext = createContext<string | undefined>(undefined);
