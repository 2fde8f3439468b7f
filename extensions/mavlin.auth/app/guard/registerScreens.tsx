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

/** What the navigation must know of the sign-in before it is made. */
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
      // Who turns back from the login gives up what she wanted it for. The screens above it go back
      // as usual.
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
