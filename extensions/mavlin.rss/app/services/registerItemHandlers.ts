import { before, priorities, setPriority, textsOf, type App, type AppStore } from '@mavlin/core';
import { alert } from '@mavlin/device';
import type { Resource, ResourceDocument, SuccessAction } from '@mavlin/vorsa-io';
import { getShortcut, showFailureToast, type Shortcut } from 'mavlin.application';
import { NotificationHandlers } from 'mavlin.firebase';
import { openInModal, type ScreenName } from 'mavlin.navigation';
import { resolveNotificationData, type MessageData } from 'mavlin.push-notifications';
import { invalidateFeed } from '../state/feeds';

interface ItemHandlers {
  owner: string;
  /** The word that messages have for items of this kind. */
  itemSchema: string;
  listScreen: ScreenName;
  /** What that screen shows: the type of the items and the tag of their list. */
  list: readonly [schema: string, tag: string];
  load: (
    store: AppStore,
    shortcutId: string,
    itemId: string,
  ) => Promise<SuccessAction<ResourceDocument>>;
  /** Opens the item that has been found; `feed` is what the proxy says of the whole feed. */
  open: (
    store: AppStore,
    item: Resource,
    shortcut: Shortcut,
    feed: ResourceDocument['meta'],
  ) => void;
  /** Says that it could not be loaded. */
  showFailure?: (failure: unknown) => void;
}

const text = textsOf('mavlin.rss');

/** For a message that comes while the app is in front: she decides whether it may lead her away. */
export function displayLocalNotification(title = '', message = '', onView: () => void): void {
  alert(title, message, [
    { text: text('messageReceivedAlertDismiss'), style: 'cancel' },
    { text: text('messageReceivedAlertView'), onPress: onView },
  ]);
}

/**
 * For a start hook: messages that name an item of a feed open it, and its list when it is no longer
 * there.
 */
export const registerItemHandlers = ({
  owner,
  itemSchema,
  listScreen,
  list,
  load,
  open,
  showFailure = showFailureToast,
}: ItemHandlers) =>
  setPriority((app: App): void => {
    const store = app.getStore();

    async function show({ itemId, shortcutId = '' }: MessageData): Promise<void> {
      const shortcut = getShortcut(store.getState(), shortcutId);
      const feedUrl = shortcut?.settings?.['feedUrl'] as string | undefined;

      const alertGone = () => {
        alert(text('itemNotFoundTitle'), text('itemNotFoundMessage'));
      };

      // Whoever sends a message must not choose what the proxy reads.
      if (!shortcut || !feedUrl || !itemId) return alertGone();
      try {
        const { payload } = await load(store, shortcutId, itemId);
        const [item] = [payload.data].flat();
        if (item) return open(store, item, shortcut, payload.meta);
        // It may still hold what is gone.
        store.dispatch(invalidateFeed(...list, feedUrl));
        openInModal(listScreen, { shortcut });
        alertGone();
      } catch (failure) {
        showFailure(failure);
      }
    }

    const showOwn = (data: MessageData) => {
      if (data.itemSchema === itemSchema) void show(data);
    };

    NotificationHandlers.registerNotificationReceivedHandlers({
      owner,
      notificationHandlers: {
        onNotificationTapped: (message) => {
          showOwn(resolveNotificationData(message));
        },
        onConsumeNotification: (data) => {
          showOwn(data as MessageData);
        },
        onNotificationReceivedForeground(message) {
          const data = resolveNotificationData(message);
          if (data.itemSchema !== itemSchema) return;
          displayLocalNotification(data.title, data.body, () => void show(data));
        },
      },
    });
  }, before(priorities.FIREBASE));
