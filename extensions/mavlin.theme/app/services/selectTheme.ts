import type { Thunk } from '@mavlin/core';
import { setPageColors } from '@mavlin/device';
import { luminance, resolveVariable } from '@mavlin/theme';
import type { ThemeResource } from 'mavlin.application';
import { getDefaultTheme, getTheme, getThemeResolvers, setAppStyle, themeSelected } from '../state';
import { appThemeAssets } from './icons';
import { resolveThemeStyle } from './resolveThemeStyle';

/** Renders the app in this theme. */
export const applyTheme =
  (theme: ThemeResource): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    dispatch(setAppStyle(resolveThemeStyle(theme, getThemeResolvers(state))));
    setPageColors(
      resolveVariable('backgroundColor') ?? '',
      luminance(resolveVariable('paperColor') ?? '') < 0.5,
    );
    appThemeAssets.updateActiveIconsMap(getDefaultTheme(state), theme);
  };

/** Renders the app in the theme with this id, and saves the choice. */
export const selectTheme =
  (themeId: string): Thunk =>
  (dispatch, getState) => {
    const theme = getTheme(getState(), themeId);
    if (!theme) throw new Error(`The configuration has no theme "${themeId}".`);
    dispatch(applyTheme(theme));
    dispatch(themeSelected(themeId));
  };
