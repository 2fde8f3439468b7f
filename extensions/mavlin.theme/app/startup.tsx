import type { ReactNode } from 'react';
import { after, followOtherPages, priorities, saveOnly, setPriority, type App } from '@mavlin/core';
import { hasRules, StyleProvider } from '@mavlin/theme';
import { getTheme as getKitTheme } from '@mavlin/ui';
import { setQueueTargetComplete } from 'mavlin.application';
import { useSelector } from 'react-redux';
import { ext } from './ext';
import { chooseTheme } from './services/chooseTheme';
import { takeIcons } from './services/icons';
import { installCommonVariables } from './services/resolveThemeStyle';
import { selectTheme } from './services/selectTheme';
import { getAppStyle, setAppStyle, setThemeResolvers } from './state';

// Style sheets hold functions, which no saved text can.
saveOnly('mavlin.theme', ({ selectedTheme }) => ({ selectedTheme }));
followOtherPages(
  'mavlin.theme',
  ({ selectedTheme }) => selectedTheme && selectTheme(selectedTheme),
);

export function appWillMount(app: App): void {
  app.getStore().dispatch(setThemeResolvers(app.getThemes()));
  takeIcons(app.getExtensions());
}

export function appDidMount(app: App): void {
  const { dispatch } = app.getStore();
  try {
    dispatch(chooseTheme());
  } catch (error) {
    console.error('The theme is incomplete.', error);
  }

  if (!hasRules(getAppStyle(app.getState()))) {
    console.error('No theme can be drawn; the app shows the bare kit.');
    installCommonVariables();
    dispatch(setAppStyle(getKitTheme()));
  }

  // The navigation waits for this: without it the app would stay blank.
  dispatch(setQueueTargetComplete(ext()));
}

const AppStyleProvider = ({ children }: { children?: ReactNode }) => (
  <StyleProvider style={useSelector(getAppStyle)}>{children}</StyleProvider>
);

export const renderProvider = setPriority(
  (children: ReactNode) => <AppStyleProvider>{children}</AppStyleProvider>,
  after(priorities.REDUX),
);
