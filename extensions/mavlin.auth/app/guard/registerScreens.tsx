import { Decorators, getRouteParams, type ScreenProps } from '@mavlin/core';
import {
  HeaderBackButton,
  ModalScreens,
  NavigationStacks,
  type HeaderButtonProps,
} from 'mavlin.navigation';
import { ext } from '../ext';
import { authScreens } from './authScreens';
import { withLoginRequired } from './withLoginRequired';

/** Registers the login guard and its screens. Must run before the navigation is created. */
export function registerScreens(): void {
  Decorators.registerDecorator(withLoginRequired);

  NavigationStacks.registerNavigationStack({
    name: ext(),
    screens: authScreens,
    rootStack: false,
    screenOptions({ route }) {
      const { canGoBack, onCancel } = getRouteParams<{ canGoBack: boolean; onCancel: () => void }>({
        route,
      } as ScreenProps);
      // Leaving the login cancels what it was opened for. The screens after it go back as usual.
      return canGoBack
        ? {
            headerLeft: ({ tintColor }) => (
              <HeaderBackButton
                tintColor={tintColor as unknown as HeaderButtonProps['tintColor']}
                onPress={onCancel}
              />
            ),
          }
        : {};
    },
  });

  ModalScreens.registerModalScreens([ext('ConfirmDeletionScreen')]);
}
