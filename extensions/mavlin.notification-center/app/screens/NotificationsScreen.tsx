import type { ReactNode } from 'react';
import { bindActions, type AppState, type Bound } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { inBackground, isBusy, isError, next } from '@mavlin/vorsa-io';
import { RemoteDataListScreen, type RemoteDataListScreenProps } from 'mavlin.application';
import { connect } from 'react-redux';
import { NotificationView } from '../components/NotificationView';
import { ext } from '../ext';
import { openNotification } from '../services/openNotification';
import { fetchNotifications, getInbox, markAsRead, type InboxNotification } from '../state';
import { text } from '../texts';

interface Props extends RemoteDataListScreenProps<InboxNotification> {
  fetchNotifications: Bound<typeof fetchNotifications>;
  markAsRead: Bound<typeof markAsRead>;
}

/** The inbox. */
class NotificationsScreenBase extends RemoteDataListScreen<InboxNotification, Props> {
  /** There may be new ones whenever she comes here. */
  override refreshData(hasCome = false): void {
    if (hasCome && !isBusy(this.props.data)) this.fetchData();
    else super.refreshData();
  }

  override fetchData(): void {
    inBackground(this.props.fetchNotifications());
  }

  override shouldRenderPlaceholderView(data: readonly InboxNotification[]): boolean {
    return isError(data) && super.shouldRenderPlaceholderView(data);
  }

  override getListProps() {
    return {
      emptyListTitle: text('emptyInboxTitle'),
      emptyListMessage: text('emptyInboxMessage'),
    };
  }

  handleNotificationPress(notification: InboxNotification): void {
    if (!notification.read) inBackground(this.props.markAsRead(notification));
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
