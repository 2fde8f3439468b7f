import { useEffect, type ReactNode } from 'react';
import {
  after,
  onRemoteUpdate,
  priorities,
  saveOnly,
  setPriority,
  type App,
  type AppDispatch,
  type Thunk,
} from '@mavlin/core';
import { onWindowSize, SafeAreaListener } from '@mavlin/device';
import { hasRules, StyleProvider, updateSafeAreaInsets } from '@mavlin/theme';
import { getTheme as getKitTheme } from '@mavlin/ui';
import { setQueueTargetComplete } from 'mavlin.application';
import { useDispatch, useSelector } from 'react-redux';
import type { SafeAreaListenerProps } from 'react-native-safe-area-context';
import { ext } from './ext';
import { chooseTheme } from './services/chooseTheme';
import { registerIcons } from './services/icons';
import { installCommonVariables } from './services/resolveThemeStyle';
import { selectTheme } from './services/selectTheme';
import { getAppStyle, setAppStyle, setThemeResolvers } from './state';

// The style sheet isn't saved: it contains functions, which JSON can't hold.
saveOnly('mavlin.theme', ({ selectedTheme }) => ({ selectedTheme }));
onRemoteUpdate('mavlin.theme', ({ selectedTheme }) => selectedTheme && selectTheme(selectedTheme));

export function appWillMount(app: App): void {
  app.getStore().dispatch(setThemeResolvers(app.getThemes()));
  registerIcons(app.getExtensions());
}

const showTheme = (): Thunk => (dispatch, getState) => {
  try {
    dispatch(chooseTheme());
  } catch (error) {
    console.error('The theme is incomplete.', error);
  }

  if (!hasRules(getAppStyle(getState()))) {
    console.error('No theme can be rendered; the app shows the bare kit.');
    installCommonVariables();
    dispatch(setAppStyle(getKitTheme()));
  }
};

export function appDidMount(app: App): void {
  const { dispatch } = app.getStore();
  dispatch(showTheme());

  // The navigation waits for this: without it the app would stay blank.
  dispatch(setQueueTargetComplete(ext()));
}

/**
 * Provides the style sheet, and creates it again when the window or the phone's own bars change
 * their size.
 */
function AppStyleProvider({ children }: { children?: ReactNode }) {
  const dispatch = useDispatch<AppDispatch>();
  const style = useSelector(getAppStyle);

  const followSafeArea: SafeAreaListenerProps['onChange'] = ({ insets }) => {
    const hasChanged = updateSafeAreaInsets(insets);
    if (hasChanged && hasRules(style)) dispatch(showTheme());
  };

  useEffect(() => onWindowSize(() => dispatch(showTheme())), [dispatch]);

  return (
    <SafeAreaListener onChange={followSafeArea}>
      <StyleProvider style={style}>{children}</StyleProvider>
    </SafeAreaListener>
  );
}

export const renderProvider = setPriority(
  (children: ReactNode) => <AppStyleProvider>{children}</AppStyleProvider>,
  after(priorities.REDUX),
);
