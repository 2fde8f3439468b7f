import { createContext, useContext, useMemo, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useScrollDriver } from '@mavlin/ui';
import { getAppStyle } from 'mavlin.theme';
import { createNavigatonStyles, type HeaderStylesTable } from '../headers';
import { getNavigationSettings } from '../state';

const NavigationStylesContext = createContext<Partial<HeaderStylesTable>>({});

/** The current header styles. Navigators that use them are rendered again when the theme changes. */
export const useHeaderStyles = (): Partial<HeaderStylesTable> =>
  useContext(NavigationStylesContext);

/** Creates the header styles from the theme. Renders nothing until there is a theme. */
export function NavigationStylesProvider({ children }: { children: ReactNode }) {
  const theme = useSelector(getAppStyle);
  const navBarSettings = useSelector(getNavigationSettings);
  const animationDriver = useScrollDriver();
  const styles = useMemo(
    () => theme && { ...createNavigatonStyles({ theme, animationDriver, navBarSettings }) },
    [animationDriver, navBarSettings, theme],
  );

  return styles ? (
    <NavigationStylesContext.Provider value={styles}>{children}</NavigationStylesContext.Provider>
  ) : null;
}
