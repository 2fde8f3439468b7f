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
    return screen
      ? [
          <Stack.Screen
            key={entry.name}
            {...entry}
            component={screen as never}
            getId={getRouteId}
            initialParams={params}
          />,
        ]
      : [];
  });

/** The screens that lie over the whole app, one above the other. */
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
