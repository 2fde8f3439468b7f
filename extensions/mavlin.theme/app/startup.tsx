import type { ReactNode } from 'react';
import { after, priorities, setPriority, type App, type AppState } from '@mavlin/core';
import { getColorScheme } from '@mavlin/device';
import { StyleProvider } from '@mavlin/theme';
import { getTheme as getKitTheme } from '@mavlin/ui';
import { AppInitQueue, getConfiguration, getExtensionSettings, setQueueTargetComplete, type ThemeResource } from 'mavlin.application';
import { useSelector } from 'react-redux';
import { ext } from './ext';
import { appThemeAssets } from './services/icons';
import { installCommonVariables, resolveThemeStyle } from './services/resolveThemeStyle';
import { selectTheme } from './services/selectTheme';
import { getActiveTheme, getAllThemes, getAppStyle, getDefaultTheme, getThemeResolvers, hasSelectedTheme, setAppStyle, setThemeResolvers } from './state';

interface ThemeSettings { autoSelectEnabled: boolean; darkThemeId: string | null; lightThemeId: string | null }

AppInitQueue.addExtension(ext());

export function appWillMount(app: App): void {
  app.getStore().dispatch(setThemeResolvers(app.getThemes()));
}

/** The theme of a first start: by the phone's light or dark setting, or the configured one. */
function findFirstTheme(state: AppState): ThemeResource | undefined {
  const themes = getAllThemes(state);
  const { autoSelectEnabled, darkThemeId, lightThemeId } = getExtensionSettings<ThemeSettings>(state, ext());
  const byScheme = autoSelectEnabled ? (getColorScheme() === 'dark' ? darkThemeId : lightThemeId) : null;
  const configuration = getConfiguration(state);
  const configured = configuration?.activeTheme ?? configuration?.defaultTheme;
  return themes.find(({ id }) => id === byScheme)
    ?? themes.find(({ canonicalName }) => canonicalName === configured?.id)
    ?? themes.find(({ id }) => id === configured?.id);
}

function chooseTheme(app: App): void {
  const { dispatch } = app.getStore();
  const state = app.getState();
  const first = hasSelectedTheme(state) ? undefined : findFirstTheme(state);
  if (first) {
    dispatch(selectTheme(first.id));
    return;
  }
  const theme = getActiveTheme(state);
  if (!theme) throw new Error('The configuration offers no theme.');
  dispatch(setAppStyle(resolveThemeStyle(theme, getThemeResolvers(state))));
  appThemeAssets.updateActiveIconsMap(getDefaultTheme(state), theme);
}

export function appDidMount(app: App): void {
  const { dispatch } = app.getStore();
  try {
    chooseTheme(app);
  } catch (error) {
    console.error('The theme could not be resolved; the app is drawn without one.', error);
    if (!Object.keys(getAppStyle(app.getState())).length) {
      installCommonVariables();
      dispatch(setAppStyle(getKitTheme()));
    }
  } finally {
    // The navigation waits for this: without it the app would stay blank.
    dispatch(setQueueTargetComplete(ext()));
  }
}

const AppStyleProvider = ({ children }: { children?: ReactNode }) => <StyleProvider style={useSelector(getAppStyle)}>{children}</StyleProvider>;

export const renderProvider = setPriority((children: ReactNode) => <AppStyleProvider>{children}</AppStyleProvider>, after(priorities.REDUX));
