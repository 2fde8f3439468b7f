import type { PushMessage } from '@mavlin/device';
import { isRecord } from '@mavlin/values';
import type { NotificationData } from 'mavlin.firebase';

/** What a tap on a message does. Its type decides which extension handles it. */
export interface NotificationAction {
  type?: string;
  route?: { screen?: string; props?: Readonly<Record<string, unknown>> };
  shortcutId?: string;
  /** An item of a feed, with its schema. */
  itemId?: string;
  itemSchema?: string;
}

export interface MessageData extends NotificationData {
  action?: NotificationAction;
  /** The texts of a daily message; some of them are shown over the day. */
  actions?: readonly { message?: string }[];
  title?: string;
  body?: string;
  /** Carries data for the app and is not shown itself. */
  silent: boolean;
  isMultiple?: string;
  numberOfMessages?: string;
  itemId?: string;
  itemSchema?: string;
  shortcutId?: string;
}

function parse(text: string | undefined): unknown {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    console.warn(`A push message contains invalid JSON: ${text.slice(0, 100)}`);
    return undefined;
  }
}

/** Parses what a push message carries. Its `action` and `actions` are JSON. */
export function resolveNotificationData({ data = {} }: Partial<PushMessage>): MessageData {
  const action = parse(data['action']);
  const actions = parse(data['actions']);
  const { itemId, itemSchema, shortcutId } = isRecord(action) ? (action as NotificationAction) : {};
  return {
    ...(isRecord(action) && {
      action: action as NotificationAction,
      itemId,
      itemSchema,
      shortcutId,
    }),
    ...(Array.isArray(actions) && { actions: actions as { message?: string }[] }),
    title: data['title'],
    body: data['text'],
    silent: data['silent'] === 'true',
    isMultiple: data['isMultiple'],
    numberOfMessages: data['numberOfMessages'],
  };
}
