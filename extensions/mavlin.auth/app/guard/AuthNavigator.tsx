import { useLayoutEffect, useMemo, useState } from 'react';
import type { ScreenProps } from '@mavlin/core';
import type { Shortcut } from 'mavlin.application';
import { RegisteredStack, type StackConfig } from 'mavlin.navigation';
import { ext } from '../ext';
import { text } from '../texts';
import { authScreens } from './authScreens';

interface Props extends Pick<ScreenProps, 'navigation'> {
  /** Whose title stands in the header. Where there is none the screen hasn't said its own yet. */
  shortcut?: Shortcut;
}

/**
 * Signing in, in place of a screen that needs it and under its header. What lies above the login
 * has a header with a way back.
 */
export function AuthNavigator({ navigation, shortcut }: Props) {
  const title = text('logInNavBarTitle');
  const [isAboveLogin, setAboveLogin] = useState(false);
  const config = useMemo(
    (): StackConfig => ({
      name: ext(),
      screens: authScreens,
      screenOptions: { headerShown: isAboveLogin },
      navigatorOptions: {
        screenListeners: {
          state: ({ data }) => {
            setAboveLogin(!!data.state?.index);
          },
        },
      },
    }),
    [isAboveLogin],
  );

  useLayoutEffect(() => {
    if (!shortcut) navigation?.setOptions({ title });
  }, [navigation, shortcut, title]);

  useLayoutEffect(() => {
    if (!isAboveLogin) return undefined;
    navigation?.setOptions({ headerShown: false });

    return () => {
      navigation?.setOptions({ headerShown: true });
    };
  }, [isAboveLogin, navigation]);

  return <RegisteredStack config={config} />;
}
