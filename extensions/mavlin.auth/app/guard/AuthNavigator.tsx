import { useLayoutEffect, useMemo, useState } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { RegisteredStack, type StackConfig } from 'mavlin.navigation';
import { ext } from '../ext';
import { authScreens } from './authScreens';

/**
 * Signing in, in place of a screen that needs it and under its header. What lies above the login
 * has a header with a way back.
 */
export function AuthNavigator({ navigation }: Pick<ScreenProps, 'navigation'>) {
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
    if (!isAboveLogin) return undefined;
    navigation?.setOptions({ headerShown: false });

    return () => {
      navigation?.setOptions({ headerShown: true });
    };
  }, [isAboveLogin, navigation]);

  return <RegisteredStack config={config} />;
}
