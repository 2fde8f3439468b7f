import type { Thunk } from '@mavlin/core';
import { getDefaultTheme, getTheme, getThemeResolvers, setAppStyle, themeSelected } from '../state';
import { appThemeAssets } from './icons';
import { resolveThemeStyle } from './resolveThemeStyle';

/** Draws the app in that theme, and remembers the choice. */
export const selectTheme = (themeId: string): Thunk => (dispatch, getState) => {
  const state = getState();
  const theme = getTheme(state, themeId);
  if (!theme) throw new Error(`There is no theme "${themeId}".`);
  dispatch(setAppStyle(resolveThemeStyle(theme, getThemeResolvers(state))));
  appThemeAssets.updateActiveIconsMap(getDefaultTheme(state), theme);
  dispatch(themeSelected(themeId));
};
