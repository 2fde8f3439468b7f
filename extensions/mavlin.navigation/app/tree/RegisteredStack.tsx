import { useNavigationState } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useMemo } from 'react';
import { detachInactiveScreens } from '@mavlin/device';
import { HeaderBackButton } from '../headers';
import { NavigationStacks, type StackConfig } from '../stacks/NavigationStacks';
import { leaveStack } from '../stacks/openStack';
import { screenLayout } from './Boundary';
import { createScreenId } from './shortcutScreens';
import { useScreenOptions } from './useScreenOptions';

const Stack = createStackNavigator();

interface RegisteredStackProps {
  config: StackConfig;
}

/**
 * A stack that an extension has registered, such as the login. The back button of its first screen
 * returns to the screen from which the stack was opened.
 */
export function RegisteredStack({ config }: RegisteredStackProps) {
  const { name: stack, screens, navigatorOptions, screenOptions } = config;
  const initialScreen = navigatorOptions?.initialRouteName ?? screens[0]?.name;
  const defaultOptionsOf = useScreenOptions({
    first: (button) => <HeaderBackButton {...button} onPress={() => leaveStack(stack)} />,
  });
  const routes = useMemo(
    () =>
      screens.map((screen) => (
        <Stack.Screen
          key={screen.name}
          {...screen}
          initialParams={{
            isFirstScreen: screen.name === initialScreen,
            screenId: createScreenId(screen.name),
          }}
        />
      )),
    [initialScreen, screens],
  );
  const optionsOf = (screen: { navigation: object; route: object }): StackNavigationOptions => ({
    ...defaultOptionsOf(screen),
    ...(typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions),
  });

  return (
    <Stack.Navigator
      {...navigatorOptions}
      screenOptions={optionsOf}
      screenLayout={screenLayout}
      detachInactiveScreens={detachInactiveScreens}
    >
      {routes}
    </Stack.Navigator>
  );
}

/**
 * For tabs and the drawer, which keep their screens mounted. This unmounts the stack when it is left,
 * so that the next user doesn't find a half-typed login.
 */
export function FreshRegisteredStack(props: RegisteredStackProps) {
  const isInFront = useNavigationState(
    ({ routes, index }) => routes[index]?.name === props.config.name,
  );
  return isInFront ? <RegisteredStack {...props} /> : null;
}

export const getRootStacks = () =>
  NavigationStacks.getRegisteredStacks().filter(({ rootStack = true }) => rootStack);

export const getInnerStacks = () =>
  NavigationStacks.getRegisteredStacks().filter(({ rootStack = true }) => !rootStack);
