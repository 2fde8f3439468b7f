import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { RegisteredStack } from 'mavlin.navigation';
import { ext } from '../ext';
import { authScreens } from './authScreens';

/** Signing in, in place of a screen that needs it and under its header. What lies above the login has a header with a way back. */
export function AuthNavigator({ navigation }: Pick<ScreenProps, 'navigation'>) {
  const [isAboveLogin, setAboveLogin] = useState(false);
  const config = useMemo(() => ({
    name: ext(),
    screens: authScreens,
    screenOptions: { headerShown: isAboveLogin },
    navigatorOptions: { screenListeners: { state: ({ data }: { data: { state?: { index?: number } } }) => { setAboveLogin(!!data.state?.index); } } },
  }), [isAboveLogin]);
  useLayoutEffect(() => { navigation?.setOptions({ headerShown: !isAboveLogin }); }, [isAboveLogin, navigation]);
  useEffect(() => () => { navigation?.setOptions({ headerShown: true }); }, [navigation]);
  return <RegisteredStack config={config} />;
}
