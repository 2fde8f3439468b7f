import { useLayoutEffect, type ComponentType } from 'react';
import { I18n, type ScreenProps } from '@mavlin/core';
import { EmptyStateView, Screen } from '@mavlin/ui';
import { isUserAdmin } from 'mavlin.auth';
import { useSelector } from 'react-redux';
import { ext } from '../ext';

const text = (key: string) => I18n.t(ext(`pushNotifications${key}`));

/**
 * A screen that only administrators see, with a title of its own. Nothing is loaded for anybody
 * else.
 */
export function forAdministrators<P extends ScreenProps>(Inner: ComponentType<P>, title?: string) {
  return function AdministratorsScreen(props: P) {
    const isAdmin = useSelector(isUserAdmin);
    const { navigation } = props;

    useLayoutEffect(() => {
      if (title) navigation?.setOptions({ title: text(title) });
    }, [navigation]);

    return isAdmin ? (
      <Inner {...props} />
    ) : (
      <Screen>
        <EmptyStateView
          styleName="wide-subtitle"
          icon="notifications"
          message={`${text('AccessRestrictedTitle')}\n\n${text('AccessRestrictedMessage')}`}
        />
      </Screen>
    );
  };
}
