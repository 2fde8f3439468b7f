import type { AppDispatch } from '@mavlin/core';
import type { PushMessage } from '@mavlin/device';

/**
 * The parsed content of a message, as `resolveNotificationData` of `mavlin.push-notifications`
 * returns it.
 */
export type NotificationData = Readonly<Record<string, unknown>>;

/**
 * One extension's handlers. Every extension gets every message and ignores those that aren't its
 * own.
 */
export interface NotificationHandlerSet {
  onNotificationTapped?: (message: PushMessage, dispatch: AppDispatch) => unknown;
  onNotificationReceivedForeground?: (message: PushMessage, dispatch: AppDispatch) => unknown;
  /**
   * May run without the app, so there is no store. Register it while the extension's module loads.
   */
  onNotificationReceivedBackground?: (message: PushMessage) => unknown;
  /** `consumeNotification` was dispatched: open what the message leads to. */
  onConsumeNotification?: (data: NotificationData) => unknown;
}

type TokenHandler = (token: string, dispatch: AppDispatch) => unknown;

const handlerSets = new Map<string, NotificationHandlerSet>();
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
    handlerSets.set(owner, { ...handlerSets.get(owner), ...notificationHandlers });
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
 * Calls the handler of that name of every extension and resolves when all are done. A handler that
 * fails is logged and doesn't stop the others.
 */
export const notifyHandlers = <Name extends keyof NotificationHandlerSet>(
  name: Name,
  ...args: Parameters<NonNullable<NotificationHandlerSet[Name]>>
): Promise<unknown> =>
  Promise.all(
    [...handlerSets].map(([owner, handlers]) =>
      run(owner, () =>
        (handlers[name] as ((...given: typeof args) => unknown) | undefined)?.(...args),
      ),
    ),
  );

export const notifyTokenHandlers: TokenHandler = (token, dispatch) => {
  for (const [owner, handle] of tokenHandlers) void run(owner, () => handle(token, dispatch));
};
