import { useLayoutEffect, type ComponentType } from 'react';
import type { OwnTextKey, ScreenProps } from '@mavlin/core';
import { EmptyStateView, Screen } from '@mavlin/ui';
import { isUserAdmin } from 'mavlin.auth';
import { useSelector } from 'react-redux';
import { text } from '../texts';

/**
 * Wraps a screen that is for administrators only. Other users see a message instead, and the screen
 * isn't mounted, so that it loads nothing for them.
 */
export function forAdministrators<P extends ScreenProps>(
  Inner: ComponentType<P>,
  title?: OwnTextKey<'mavlin.notification-center'>,
) {
  return function AdministratorsScreen(props: P) {
    const isAdmin = useSelector(isUserAdmin);
    const { navigation } = props;

    useLayoutEffect(() => {
      if (title) navigation?.setOptions({ title: text(title) });
    }, [navigation]);

    if (isAdmin) return <Inner {...props} />;

    return (
      <Screen>
        <EmptyStateView
          styleName="wide-subtitle"
          icon="notifications"
          message={[
            text('pushNotificationsAccessRestrictedTitle'),
            text('pushNotificationsAccessRestrictedMessage'),
          ].join('\n\n')}
        />
      </Screen>
    );
  };
}
