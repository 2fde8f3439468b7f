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
  // In a browser the second click would mark the text that it finds.
  new: { flex: 1, userSelect: 'none' },
});

/**
 * True for a moment when the screen has come to the front. The first half of a double tap opens a
 * screen, or leads back to it; the second must not press what has come to lie under the finger.
 */
function useIsNew(): boolean {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // No tap has opened the screen that the app starts with.
  const [isNew, setIsNew] = useState(() => !!navigationRef.current?.isReady());

  useEffect(() => {
    if (!isNew || !isFocused) return undefined;
    const timer = setTimeout(() => setIsNew(false), DOUBLE_TAP_MS);

    return () => {
      clearTimeout(timer);
    };
  }, [isNew, isFocused]);

  // Under a tab that was chosen lies the same tab.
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

/**
 * When the screen is left, who uses the keyboard or a screen reader goes on at the button that had
 * opened it.
 */
function useReturningFocus(): void {
  const [returnFocus] = useState(rememberFocus);
  useEffect(() => returnFocus, [returnFocus]);
}

/**
 * Whoever reads a list will open one of its items, and the network may be gone by then: the screens
 * of a shortcut are loaded together.
 */
function useScreensOf(shortcut: RouteParams['shortcut']): void {
  const { getState } = useStore<AppState>();
  const id = shortcut?.id;

  useEffect(() => {
    // The app's own: a message may bring one that has no screens.
    const own = id ? getShortcut(getState(), id) : undefined;
    if (own) loadScreens(own.screens.map(({ canonicalName }) => canonicalName));
  }, [id, getState]);
}

interface ScreenFrameProps {
  shortcut?: RouteParams['shortcut'];
  children: ReactNode;
}

/** Stands around every screen. */
export function ScreenFrame({ shortcut, children }: ScreenFrameProps) {
  const isNew = useIsNew();
  useReturningFocus();
  useScreensOf(shortcut);

  return (
    <View pointerEvents={isNew ? 'box-only' : 'auto'} style={isNew ? styles.new : styles.settled}>
      {children}
    </View>
  );
}
