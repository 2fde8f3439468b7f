import type { PushMessage } from '@mavlin/device';
import { isRecord } from '@mavlin/values';
import type { NotificationData } from 'mavlin.firebase';

/** What a press on a message does. Its kind decides which extension it belongs to. */
export interface NotificationAction {
  type?: string;
  route?: { screen?: string; props?: Readonly<Record<string, unknown>> };
  shortcutId?: string;
  /** One item of a feed, and its kind. */
  itemId?: string;
  itemSchema?: string;
}

export interface MessageData extends NotificationData {
  action?: NotificationAction;
  /** Of these some are shown over the day. */
  actions?: readonly { message?: string }[];
  title?: string;
  body?: string;
  /** Not meant to be seen as it comes. */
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
    console.warn(`A push message carries what is no JSON: ${text.slice(0, 100)}`);
    return undefined;
  }
}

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
