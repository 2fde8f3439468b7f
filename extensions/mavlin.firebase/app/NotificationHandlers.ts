import type { AppDispatch } from '@mavlin/core';
import type { PushMessage } from '@mavlin/device';

/**
 * What the app knows of a message; `resolveNotificationData` of `mavlin.push-notifications` makes
 * it.
 */
export type NotificationData = Readonly<Record<string, unknown>>;

/**
 * What one extension does about messages. Every one hears of all, and leaves alone what is not its
 * own.
 */
export interface NotificationHandlerSet {
  onNotificationTapped?: (message: PushMessage, dispatch: AppDispatch) => unknown;
  onNotificationReceivedForeground?: (message: PushMessage, dispatch: AppDispatch) => unknown;
  /**
   * Also when the app does not run: there is no store then. Register it while the extension loads.
   */
  onNotificationReceivedBackground?: (message: PushMessage) => unknown;
  /** Something in the app wants to go where a message leads. */
  onConsumeNotification?: (data: NotificationData) => unknown;
}

type TokenHandler = (token: string, dispatch: AppDispatch) => unknown;

const sets = new Map<string, NotificationHandlerSet>();
const tokenHandlers = new Map<string, TokenHandler>();

async function run(owner: string, handle: () => unknown): Promise<void> {
  try {
    await handle();
  } catch (error) {
    console.error(`${owner}: a push message could not be handled.`, error);
  }
}

export const NotificationHandlers = {
  registerNotificationReceivedHandlers({
    owner,
    notificationHandlers,
  }: {
    owner: string;
    notificationHandlers: NotificationHandlerSet;
  }): void {
    sets.set(owner, { ...sets.get(owner), ...notificationHandlers });
  },
  registerFCMTokenReceivedHandler({
    owner,
    onTokenReceived,
  }: {
    owner: string;
    onTokenReceived: TokenHandler;
  }): void {
    tokenHandlers.set(owner, onTokenReceived);
  },
};

/**
 * Calls every owner's handler of that name, and ends when all are done. One that fails keeps no
 * other from hearing of it.
 */
export const offer = <Name extends keyof NotificationHandlerSet>(
  name: Name,
  ...args: Parameters<NonNullable<NotificationHandlerSet[Name]>>
): Promise<unknown> =>
  Promise.all(
    [...sets].map(([owner, handlers]) =>
      run(owner, () =>
        (handlers[name] as ((...given: typeof args) => unknown) | undefined)?.(...args),
      ),
    ),
  );

export const offerToken: TokenHandler = (token, dispatch) => {
  for (const [owner, handle] of tokenHandlers) void run(owner, () => handle(token, dispatch));
};
