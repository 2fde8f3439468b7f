import type { AppState } from '@mavlin/core';
import { getOne, type One } from '@mavlin/vorsa-io';
import { createAction } from '@reduxjs/toolkit';
import type { Shortcut } from 'mavlin.application';

export const OPEN_EXTERNAL_BROWSER = 'OPEN_EXTERNAL_BROWSER';
export const AUTH_EXTENSION = 'mavlin.auth';

/** The URL is a field of the action; `createAction` would put it into a payload. */
export const openUrlInExternalBrowser = (shortcut: Partial<Shortcut>) => ({
  type: OPEN_EXTERNAL_BROWSER,
  url: shortcut.settings?.url,
});

/** Registers the callback that resets a shortcut's page when its tab is pressed again. */
export const setWebViewResetCallback = createAction(
  'SET_RESET_WEB_VIEW_CALLBACK',
  (shortcutId: string, onReset: () => void) => ({ payload: { shortcutId, onReset } }),
);

export const SET_RESET_WEB_VIEW_CALLBACK = setWebViewResetCallback.type;

/** The signed-in user, if there is one. */
export function getUser(state: AppState): Readonly<Record<string, unknown>> | undefined {
  const accounts = (state as unknown as Readonly<Record<string, { user?: One } | undefined>>)[
    AUTH_EXTENSION
  ];
  return getOne(accounts?.user, state) as Readonly<Record<string, unknown>> | undefined;
}
