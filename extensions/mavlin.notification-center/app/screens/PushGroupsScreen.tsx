import { useCallback, useEffect } from 'react';
import type { AppDispatch, ScreenProps } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { Caption, Divider, EmptyStateView, ListView, Screen } from '@mavlin/ui';
import { inBackground, isError, isKnownEmpty } from '@mavlin/vorsa-io';
import { FailedView, showFailureToast, showRefreshFailureToast } from 'mavlin.application';
import { selectPushNotificationGroups } from 'mavlin.push-notifications';
import { useDispatch, useSelector } from 'react-redux';
import { SettingsToggle } from '../components/SettingsToggle';
import { ext } from '../ext';
import { fetchGroups } from '../services/fetchGroups';
import { warnIfBlocked } from '../services/notificationWarnings';
import {
  getNotificationGroups,
  getSelectedGroups,
  invalidateNotifications,
  topicOf,
  type PushGroup,
} from '../state';
import { text } from '../texts';

/** A topic with a switch to subscribe to it. */
function GroupRow({ group, isOn }: { group: PushGroup; isOn: boolean }) {
  const dispatch = useDispatch<AppDispatch>();
  const topic = topicOf(group);

  const change = async (isWanted: boolean) => {
    const selecting = dispatch(
      selectPushNotificationGroups(isWanted ? { added: [topic] } : { removed: [topic] }),
    );
    // The inbox contains the messages for the selected topics.
    dispatch(invalidateNotifications());
    if (!(await selecting)) showFailureToast();
  };

  return <SettingsToggle title={group.name} value={isOn} onChange={change} />;
}

const Header = () => (
  <Divider styleName="section-header">
    <Caption styleName="h-center">{text('subscribeToPushGroups')}</Caption>
  </Divider>
);

function PlainPushGroupsScreen(_props: ScreenProps) {
  const dispatch = useDispatch<AppDispatch>();
  const groups = useSelector(getNotificationGroups);
  const selected = useSelector(getSelectedGroups);

  const load = useCallback(() => {
    inBackground(dispatch(fetchGroups()));
  }, [dispatch]);

  const refresh = () => {
    dispatch(fetchGroups()).catch(showRefreshFailureToast);
  };

  useEffect(() => {
    load();
    void warnIfBlocked();
  }, [load]);

  if (isKnownEmpty(groups)) {
    return (
      <Screen>
        {isError(groups) ? (
          <FailedView onRetry={load} />
        ) : (
          <EmptyStateView styleName="wide-subtitle" message={text('noGroupsErrorMessage')} />
        )}
      </Screen>
    );
  }

  return (
    <Screen>
      <ListView
        data={groups}
        extraData={selected}
        renderRow={(group) => <GroupRow group={group} isOn={selected.includes(topicOf(group))} />}
        renderHeader={() => <Header />}
        loading={!groups.length}
        onRefresh={refresh}
      />
    </Screen>
  );
}

/** The topics that the user can subscribe to. */
export const PushGroupsScreen = connectStyle(ext('PushGroupsListScreen'))(PlainPushGroupsScreen);
