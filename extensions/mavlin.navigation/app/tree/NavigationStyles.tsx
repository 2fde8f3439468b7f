import { createContext, useContext, useMemo, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useScrollDriver } from '@mavlin/ui';
import { getAppStyle } from 'mavlin.theme';
import { createNavigatonStyles, type HeaderStylesTable } from '../headers';
import { getNavigationSettings } from '../state';

const NavigationStylesContext = createContext<Partial<HeaderStylesTable>>({});

/** The header sets; navigators are re-rendered when the theme changes. */
export const useHeaderStyles = (): Partial<HeaderStylesTable> =>
  useContext(NavigationStylesContext);

/** Builds the header sets from the app's style. Without a style there is nothing to render yet. */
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
