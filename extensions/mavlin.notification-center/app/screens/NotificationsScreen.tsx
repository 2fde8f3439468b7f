import type { ReactNode } from 'react';
import { bindActions, type AppState, type BoundAction } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { APPEND_MODE, hasReadOn, inBackground, isBusy, next } from '@mavlin/vorsa-io';
import type { RemoteDataListScreenProps } from 'mavlin.application';
import { connect } from 'react-redux';
import { NotificationView } from '../components/NotificationView';
import { ext } from '../ext';
import { fetchNotifications, markAsRead } from '../services/inbox';
import { openNotification } from '../services/openNotification';
import { getInbox, type InboxNotification } from '../state';
import { text } from '../texts';
import { MessagesScreen } from './MessagesScreen';

interface Props extends RemoteDataListScreenProps<InboxNotification> {
  fetchNotifications: BoundAction<typeof fetchNotifications>;
  markAsRead: BoundAction<typeof markAsRead>;
}

/** The inbox. */
class NotificationsScreenBase extends MessagesScreen<InboxNotification, Props> {
  override fetchData(): void {
    inBackground(this.props.fetchNotifications());
  }

  /** New messages come in front of those that she has read on to, so that she keeps her place. */
  override handleReturn(): void {
    const { data } = this.props;
    if (!hasReadOn(data)) super.handleReturn();
    else if (!isBusy(data)) inBackground(this.props.fetchNotifications({ [APPEND_MODE]: true }));
  }

  override getListProps() {
    return {
      emptyListTitle: text('emptyInboxTitle'),
      emptyListMessage: text('emptyInboxMessage'),
      // On a phone new messages would push away the one that she reads.
      maintainVisibleContentPosition: { minIndexForVisible: 0, autoscrollToTopThreshold: 0 },
    };
  }

  handleNotificationPress(notification: InboxNotification): void {
    inBackground(this.props.markAsRead(notification));
    openNotification(notification);
  }

  override renderRow(notification: InboxNotification): ReactNode {
    return <NotificationView notification={notification} onPress={this.handleNotificationPress} />;
  }
}

export const NotificationsScreen = connect(
  (state: AppState) => ({ data: getInbox(state) }),
  bindActions({ next, fetchNotifications, markAsRead }),
)(connectStyle(ext('NotificationsListScreen'))(NotificationsScreenBase));
