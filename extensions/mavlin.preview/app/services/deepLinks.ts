import type { AppDispatch } from '@mavlin/core';
import { onDeepLink } from '@mavlin/device';
import { getAppId, restartApp } from 'mavlin.application';

const LINK = /preview:\/\/open-app\/(\d*)/;

/** The digits of a link to a shown app. */
export const getAppIdFromUrl = (url: string): string | undefined => LINK.exec(url)?.[1];

/** Whoever scans the app's own code again starts it anew; returns how to stop listening. */
export const listenForDeepLinks = (dispatch: AppDispatch): (() => void) =>
  onDeepLink((url) => {
    if (getAppIdFromUrl(url) === String(getAppId())) dispatch(restartApp());
  });
