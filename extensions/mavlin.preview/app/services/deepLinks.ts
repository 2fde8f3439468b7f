import type { AppDispatch } from '@mavlin/core';
import { onDeepLink } from '@mavlin/device';
import { getAppId, restartApp } from 'mavlin.application';

const LINK = /preview:\/\/open-app\/(\d*)/;

/** The app id in a preview link. Empty if the link has none, undefined for any other URL. */
export const getAppIdFromUrl = (url: string): string | undefined => LINK.exec(url)?.[1];

/**
 * Restarts the app when its own preview link is opened. Returns a function that removes the
 * listener.
 */
export const listenForDeepLinks = (dispatch: AppDispatch): (() => void) =>
  onDeepLink((url) => {
    if (getAppIdFromUrl(url) === String(getAppId())) dispatch(restartApp());
  });
