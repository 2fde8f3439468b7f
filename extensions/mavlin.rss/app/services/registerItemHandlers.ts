import { before, I18n, priorities, setPriority, type App, type AppStore } from '@mavlin/core';
import { alert, Toast } from '@mavlin/device';
import type { Item, ResourceDocument, SuccessAction } from '@mavlin/vorsa-io';
import { getShortcut, type Shortcut } from 'mavlin.application';
import { NotificationHandlers } from 'mavlin.firebase';
import { openInModal } from 'mavlin.navigation';
import { resolveNotificationData, type MessageData } from 'mavlin.push-notifications';
import { ext } from '../ext';

interface ItemHandlers {
  owner: string;
  /** The word that messages have for items of this kind. */
  itemSchema: string;
  listScreen: string;
  load: (store: AppStore, shortcutId: string, itemId: string) => Promise<SuccessAction<ResourceDocument>>;
  /** Opens the item that has been found. */
  open: (store: AppStore, item: Item, shortcut: Shortcut) => void;
}

const text = (key: string) => I18n.t(ext(key));

/** For a start hook: messages that name an item of a feed open it, and its list when it is no longer there. */
export const registerItemHandlers = ({ owner, itemSchema, listScreen, load, open }: ItemHandlers) => setPriority((app: App): void => {
  const store = app.getStore();

  async function show({ itemId, shortcutId = '' }: MessageData): Promise<void> {
    const shortcut = getShortcut(store.getState(), shortcutId);
    const tellGone = () => { alert(text('itemNotFoundTitle'), text('itemNotFoundMessage')); };
    // Whoever sends a message must not choose what the proxy reads.
    if (!shortcut?.settings?.['feedUrl'] || !itemId) return tellGone();
    try {
      const { payload } = await load(store, shortcutId, itemId), [item] = [payload.data].flat();
      if (item) return open(store, item as unknown as Item, shortcut);
      openInModal(listScreen, { shortcut });
      tellGone();
    } catch {
      Toast.showError({ title: I18n.t('mavlin.application.unexpectedErrorMessage') });
    }
  }

  const showOwn = (data: MessageData) => { if (data.itemSchema === itemSchema) void show(data); };
  NotificationHandlers.registerNotificationReceivedHandlers({
    owner,
    notificationHandlers: {
      onNotificationTapped: (message) => { showOwn(resolveNotificationData(message)); },
      onConsumeNotification: (data) => { showOwn(data as MessageData); },
      onNotificationReceivedForeground(message) {
        const data = resolveNotificationData(message);
        if (data.itemSchema !== itemSchema) return;
        alert(data.title ?? '', data.body, [{ text: text('messageReceivedAlertDismiss'), style: 'cancel' }, { text: text('messageReceivedAlertView'), onPress: () => void show(data) }]);
      },
    },
  });
}, before(priorities.FIREBASE));
