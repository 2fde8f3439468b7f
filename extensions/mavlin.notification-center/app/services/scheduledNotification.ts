import { withScheme } from '@mavlin/device';
import { isRecord } from '@mavlin/values';
import { EXECUTE_SHORTCUT } from 'mavlin.application';
import type { Audience, ScheduledNotification } from '../state/types';

const OPEN_MODAL = 'mavlin.navigation.OPEN_MODAL';

/** What a tap on a message opens: only the app, a web page, or a shortcut. */
export type Target = 'app' | 'url' | 'screen';

/** A message as the administrator's form holds it. */
export interface PushNotificationForm {
  audience: Audience;
  delivery: 'now' | 'scheduled';
  deliveryTime: Date;
  target: Target;
  url: string;
  shortcutId: string;
  title: string;
  message: string;
}

/**
 * Whether the form is complete. A message can't be recalled, so an empty one, or one without its
 * URL, must not be sent.
 */
export function canBeSent({ title, message, target, url }: PushNotificationForm): boolean {
  const needed = target === 'url' ? [title, message, url] : [title, message];
  return needed.every((text) => text.trim());
}

function actionOf({ target, url, shortcutId, title }: PushNotificationForm) {
  if (target === 'screen') {
    return { type: EXECUTE_SHORTCUT, navigationAction: OPEN_MODAL, shortcutId };
  }

  const key = `push-${Date.now()}`;
  if (target === 'app') return { route: { key, props: { title } } };
  return {
    type: OPEN_MODAL,
    route: {
      key,
      screen: 'mavlin.web-view.WebViewScreen',
      props: { url, title, showNavigationToolbar: true },
    },
  };
}

/** Converts the form to the format of the service. */
export function toScheduledNotification(written: PushNotificationForm) {
  const form = { ...written, url: withScheme(written.url) };
  const { audience, delivery, deliveryTime, target, url, title, message } = form;
  const { type, groups = [] } = audience;
  return {
    audience: type === 'group' ? { type, groups: groups.map(({ id }) => ({ id })) } : audience,
    ...(target !== 'screen' && { target: { type: target === 'url' ? 'url' : 'none' } }),
    delivery,
    ...(delivery === 'scheduled' && { deliveryTime: deliveryTime.toISOString() }),
    content: {
      title,
      summary: message,
      contentUrl: target === 'url' ? url : '',
      body: JSON.stringify({ action: actionOf(form) }),
    },
  };
}

function readShortcutId(body: string): string {
  try {
    const { action } = JSON.parse(body || '{}') as { action?: unknown };
    return isRecord(action) && typeof action['shortcutId'] === 'string' ? action['shortcutId'] : '';
  } catch (error) {
    console.warn('The action of a message is invalid JSON.', error);
    return '';
  }
}

function targetOf(type?: string): Target {
  if (type === 'url') return 'url';
  return type === 'none' ? 'app' : 'screen';
}

/** Converts a message of the service to the form that edits it. */
export function toForm({
  audience,
  target,
  delivery,
  deliveryTime,
  content,
}: ScheduledNotification): PushNotificationForm {
  const { title, summary = '', contentUrl = '', body = '' } = content;
  return {
    audience,
    delivery,
    title,
    message: summary,
    url: contentUrl,
    shortcutId: readShortcutId(body),
    target: targetOf(target?.type),
    deliveryTime: deliveryTime ? new Date(deliveryTime) : new Date(),
  };
}
