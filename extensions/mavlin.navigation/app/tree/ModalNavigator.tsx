import { createStackNavigator } from '@react-navigation/stack';
import { useMemo } from 'react';
import { detachInactiveScreens } from '@mavlin/device';
import { HeaderCloseButton } from '../headers';
import { getRouteId } from '../moving/types';
import { ModalScreens } from '../stacks/ModalScreens';
import { closeModal } from '../stacks/openStack';
import { screenLayout } from './Boundary';
import { getScreen } from './screenMap';
import { createScreenId } from './shortcutScreens';
import { useScreenOptions, type FirstElement } from './useScreenOptions';

const Stack = createStackNavigator();

const closeButton: FirstElement = (button) => (
  <HeaderCloseButton {...button} onPress={closeModal} />
);

const renderRoutes = () =>
  ModalScreens.getModalScreens().flatMap(({ component, initialParams, ...entry }) => {
    const screen = component ?? getScreen(entry.name);
    const params = { ...initialParams, screenId: createScreenId(entry.name) };
    if (!screen) return [];

    return (
      <Stack.Screen
        key={entry.name}
        {...entry}
        component={screen as never}
        getId={getRouteId}
        initialParams={params}
      />
    );
  });

/** The stack of modal screens, which lies over the whole app. */
export function ModalNavigator() {
  const routes = useMemo(() => renderRoutes(), []);
  const screenOptions = useScreenOptions({ first: closeButton, set: 'noBorder' });
  return (
    <Stack.Navigator
      screenOptions={screenOptions}
      screenLayout={screenLayout}
      detachInactiveScreens={detachInactiveScreens}
    >
      {routes}
    </Stack.Navigator>
  );
}
