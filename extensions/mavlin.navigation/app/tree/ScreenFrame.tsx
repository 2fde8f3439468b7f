import { useEffect, useState, type ReactNode } from 'react';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { AppState } from '@mavlin/core';
import { rememberFocus } from '@mavlin/device';
import { getShortcut } from 'mavlin.application';
import { navigationRef } from '../moving/navigationRef';
import type { RouteParams } from '../moving/types';
import { loadScreens } from './screenMap';

const DOUBLE_TAP_MS = 300;

const styles = StyleSheet.create({
  settled: { flex: 1 },
  // In a browser the second click of a double click would select text.
  new: { flex: 1, userSelect: 'none' },
});

/**
 * True for a moment after the screen has come to the front, while it ignores touches. The first tap
 * of a double tap may have opened it, and the second must not press something on it.
 */
function useIsNew(): boolean {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // False for the first screen of the app, which wasn't opened by a tap.
  const [isNew, setIsNew] = useState(() => !!navigationRef.current?.isReady());

  useEffect(() => {
    if (!isNew || !isFocused) return undefined;
    const timer = setTimeout(() => setIsNew(false), DOUBLE_TAP_MS);

    return () => {
      clearTimeout(timer);
    };
  }, [isNew, isFocused]);

  // Only in stacks: after a change of tabs, the same tab still lies under the finger.
  useEffect(
    () =>
      navigation.getState()?.type === 'stack'
        ? navigation.addListener('blur', () => {
            setIsNew(true);
          })
        : undefined,
    [navigation],
  );

  return isNew;
}

/** When the screen is closed, returns the focus to the button that has opened it. */
function useReturningFocus(): void {
  const [returnFocus] = useState(rememberFocus);
  useEffect(() => returnFocus, [returnFocus]);
}

/**
 * Loads the code of all screens of a shortcut when the first one is opened. From a list the user
 * will open an item, and may be offline by then.
 */
function usePreloadedScreens(shortcut: RouteParams['shortcut']): void {
  const { getState } = useStore<AppState>();
  const id = shortcut?.id;

  useEffect(() => {
    // Read from the state, since a shortcut from a push message may have no screens.
    const known = id ? getShortcut(getState(), id) : undefined;
    if (known) loadScreens(known.screens.map(({ canonicalName }) => canonicalName));
  }, [id, getState]);
}

interface ScreenFrameProps {
  shortcut?: RouteParams['shortcut'];
  children: ReactNode;
}

/** Surrounds every screen. */
export function ScreenFrame({ shortcut, children }: ScreenFrameProps) {
  const isNew = useIsNew();
  useReturningFocus();
  usePreloadedScreens(shortcut);

  return (
    <View pointerEvents={isNew ? 'box-only' : 'auto'} style={isNew ? styles.new : styles.settled}>
      {children}
    </View>
  );
}
