import { useEffect } from 'react';
import { I18n, type AppDispatch, type ScreenProps } from '@mavlin/core';
import { alert, Toast } from '@mavlin/device';
import { connectStyle, type Style } from '@mavlin/theme';
import { Caption, Divider, EmptyStateView, ListView, Row, Screen, Switch, Text } from '@mavlin/ui';
import { inBackground, isBusy, isError, isInitialized } from '@mavlin/vorsa-io';
import { ext as applicationExt, isProduction } from 'mavlin.application';
import { checkNotifications, openSettings, RESULTS } from 'mavlin.permissions';
import { selectPushNotificationGroups } from 'mavlin.push-notifications';
import { useDispatch, useSelector } from 'react-redux';
import { ext } from '../ext';
import {
  fetchGroups,
  getNotificationGroups,
  getSelectedGroups,
  invalidateNotifications,
  topicOf,
  type PushGroup,
} from '../state';

interface Props extends ScreenProps {
  style?: Readonly<Record<string, Style>>;
}

const text = (key: string) => I18n.t(ext(key));

/**
 * Says what keeps messages from coming: a build without them, or a phone that must not show them.
 */
async function warn(): Promise<void> {
  if (!isProduction()) {
    return alert(
      I18n.t(applicationExt('preview.pushGroupsPreviewAlertTitle')),
      I18n.t(applicationExt('preview.pushGroupsPreviewAlertMessage')),
    );
  }

  if ((await checkNotifications()).status !== RESULTS.BLOCKED) return;

  alert(text('notificationPermissionsAlertTitle'), text('notificationPermissionsAlertMessage'), [
    {
      text: text('notificationPermissionsSettings'),
      onPress: () => {
        openSettings().catch(console.warn);
      },
    },
    { text: text('notificationPermissionsCancel'), style: 'cancel' },
  ]);
}

/** The topics that she wants messages for. */
export const PushGroupsScreen = connectStyle(ext('PushGroupsListScreen'))((_props: Props) => {
  const dispatch = useDispatch<AppDispatch>();
  const groups = useSelector(getNotificationGroups);
  const selected = useSelector(getSelectedGroups);

  const load = () => {
    inBackground(dispatch(fetchGroups()));
  };

  useEffect(() => {
    inBackground(dispatch(fetchGroups()));

    warn().catch((error: unknown) => {
      console.warn('Check push notification permissions failed:', error);
    });
  }, [dispatch]);

  const renderGroup = (group: PushGroup) => {
    const topic = topicOf(group);
    const change = async (isOn: boolean) => {
      const selecting = dispatch(
        selectPushNotificationGroups(isOn ? { added: [topic] } : { removed: [topic] }),
      );
      dispatch(invalidateNotifications());
      if (!(await selecting)) {
        Toast.showError({ title: I18n.t(applicationExt('unexpectedErrorMessage')) });
      }
    };

    return (
      <>
        <Row styleName="small">
          <Text styleName="flexible">{group.name}</Text>
          <Switch aria-label={group.name} value={selected.includes(topic)} onValueChange={change} />
        </Row>
        <Divider styleName="line" />
      </>
    );
  };

  if (!groups.length && !isBusy(groups) && isInitialized(groups)) {
    const failure = isError(groups) && {
      icon: 'refresh',
      message: I18n.t(applicationExt('unexpectedErrorMessage')),
      onRetry: load,
      retryButtonTitle: I18n.t(applicationExt('tryAgainButton')),
    };

    return (
      <Screen>
        <EmptyStateView
          styleName="wide-subtitle"
          message={text('noGroupsErrorMessage')}
          {...failure}
        />
      </Screen>
    );
  }

  return (
    <Screen>
      <ListView
        data={groups}
        extraData={selected}
        renderRow={renderGroup}
        renderHeader={() => (
          <Divider styleName="section-header">
            <Caption styleName="h-center">{text('subscribeToPushGroups')}</Caption>
          </Divider>
        )}
        loading={!groups.length}
        onRefresh={load}
      />
    </Screen>
  );
});
