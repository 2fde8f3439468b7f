import { useCallback, useEffect } from 'react';
import { I18n, type AppDispatch, type ScreenProps } from '@mavlin/core';
import { alert, Toast } from '@mavlin/device';
import { connectStyle } from '@mavlin/theme';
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
import { text } from '../texts';

/**
 * Says what keeps messages from coming: a build without them, or a phone that must not show them.
 */
async function warnOfSilence(): Promise<void> {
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

/** One topic, to be had or not. */
function GroupRow({ group, isOn }: { group: PushGroup; isOn: boolean }) {
  const dispatch = useDispatch<AppDispatch>();
  const topic = topicOf(group);

  const change = async (wanted: boolean) => {
    const selecting = dispatch(
      selectPushNotificationGroups(wanted ? { added: [topic] } : { removed: [topic] }),
    );
    // The inbox holds what is sent for her topics.
    dispatch(invalidateNotifications());
    if (!(await selecting)) {
      Toast.showError({ title: I18n.t(applicationExt('unexpectedErrorMessage')) });
    }
  };

  return (
    <>
      <Row styleName="small">
        <Text styleName="flexible">{group.name}</Text>
        <Switch aria-label={group.name} value={isOn} onValueChange={change} />
      </Row>
      <Divider styleName="line" />
    </>
  );
}

const Header = () => (
  <Divider styleName="section-header">
    <Caption styleName="h-center">{text('subscribeToPushGroups')}</Caption>
  </Divider>
);

/** Without `onRetry` there are none; with it they could not be loaded. */
function NoGroups({ onRetry }: { onRetry?: () => void }) {
  const failure = onRetry && {
    icon: 'refresh',
    message: I18n.t(applicationExt('unexpectedErrorMessage')),
    onRetry,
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

/** The topics that she wants messages for. */
export const PushGroupsScreen = connectStyle(ext('PushGroupsListScreen'))((_props: ScreenProps) => {
  const dispatch = useDispatch<AppDispatch>();
  const groups = useSelector(getNotificationGroups);
  const selected = useSelector(getSelectedGroups);

  const load = useCallback(() => {
    inBackground(dispatch(fetchGroups()));
  }, [dispatch]);

  useEffect(() => {
    load();

    warnOfSilence().catch((error: unknown) => {
      console.warn('Check push notification permissions failed:', error);
    });
  }, [load]);

  const hasLoaded = !isBusy(groups) && isInitialized(groups);
  if (!groups.length && hasLoaded) {
    return <NoGroups onRetry={isError(groups) ? load : undefined} />;
  }

  return (
    <Screen>
      <ListView
        data={groups}
        extraData={selected}
        renderRow={(group) => <GroupRow group={group} isOn={selected.includes(topicOf(group))} />}
        renderHeader={() => <Header />}
        loading={!groups.length}
        onRefresh={load}
      />
    </Screen>
  );
});
