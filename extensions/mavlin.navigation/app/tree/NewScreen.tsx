import { useEffect, useState, type ReactNode } from 'react';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { rememberFocus } from '@mavlin/device';
import { navigationRef } from '../moving/navigationRef';

const DOUBLE_TAP_MS = 300;

const styles = StyleSheet.create({
  settled: { flex: 1 },
  // In a browser the second click would mark the text that it finds.
  new: { flex: 1, userSelect: 'none' },
});

/**
 * The first half of a double tap opens a screen, or leads back to it; the second must not press
 * what has come to lie under the finger. Under a tab that was chosen lies the same tab. When the
 * screen is left, who uses the keyboard or a screen reader goes on at the button that had opened
 * it.
 */
export function NewScreen({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // No tap has opened the screen that the app starts with.
  const [isNew, setIsNew] = useState(() => !!navigationRef.current?.isReady());
  const [returnFocus] = useState(rememberFocus);
  useEffect(() => returnFocus, [returnFocus]);

  useEffect(() => {
    if (!isNew || !isFocused) return undefined;
    const timer = setTimeout(() => setIsNew(false), DOUBLE_TAP_MS);

    return () => {
      clearTimeout(timer);
    };
  }, [isNew, isFocused]);

  useEffect(
    () =>
      navigation.getState()?.type === 'stack'
        ? navigation.addListener('blur', () => {
            setIsNew(true);
          })
        : undefined,
    [navigation],
  );

  return (
    <View pointerEvents={isNew ? 'box-only' : 'auto'} style={isNew ? styles.new : styles.settled}>
      {children}
    </View>
  );
}
