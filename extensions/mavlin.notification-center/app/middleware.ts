import {
  priorities,
  setNavigationInitialized,
  setPriority,
  type AppMiddleware,
  type AppState,
} from '@mavlin/core';
import { inBackground, QUIET } from '@mavlin/vorsa-io';
import { createAction } from '@reduxjs/toolkit';
import { getExtensionSettings, hideUselessShortcuts } from 'mavlin.application';
import { createLocaleChangedMiddleware } from 'mavlin.i18n';
import { closeStack, openStack } from 'mavlin.navigation';
import { ext } from './ext';
import { fetchGroups } from './services/fetchGroups';
import { createChannels } from './services/localNotifications';
import {
  getPushPermissionPromptStatus,
  getReminderMessage,
  getSettings,
  hasDailyMessages,
  invalidateNotifications,
  setPushPermissionPromptStatus,
} from './state';

/** What an onboarding extension tells when its pages are through. */
const onboardingFinished = createAction('mavlin.onboarding.ONBOARDING_FINISHED');

const isOnboardingConfigured = (state: AppState): boolean =>
  !!getExtensionSettings<{ pageSettings: readonly unknown[] }>(state, 'mavlin.onboarding')
    .pageSettings?.length;

/** Whether the app can be used from now on: an onboarding goes ahead of everything else. */
const opensApp = (action: unknown, state: AppState): boolean =>
  onboardingFinished.match(action) ||
  (setNavigationInitialized.match(action) && !isOnboardingConfigured(state));

/** An app may begin with the question for notifications, once. */
const askAtFirstLaunch: AppMiddleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const result = next(action);
    const isFirst = opensApp(action, getState()) && !getPushPermissionPromptStatus(getState());
    if (isFirst && getSettings(getState()).displayPermissionScreenOnFirstLaunch) {
      const onComplete = () => {
        closeStack(ext());
        dispatch(setPushPermissionPromptStatus(true));
      };

      openStack(ext(), { onComplete });
    }

    return result;
  };

/**
 * The inbox and the names of the topics come from the service, and Android's settings show how the
 * kinds of messages are called.
 */
const followLanguage = createLocaleChangedMiddleware(({ dispatch, getState }) => {
  dispatch(invalidateNotifications());
  inBackground(dispatch(fetchGroups({ [QUIET]: true })));
  inBackground(createChannels(getState()));
});

/** What each screen sets. Without any of it in the app nothing leads there. */
const subjects: Readonly<Record<string, readonly ((state: AppState) => unknown)[]>> = {
  [ext('NotificationSettingsScreen')]: [getReminderMessage, hasDailyMessages],
  [ext('ReminderSettingsScreen')]: [getReminderMessage],
  [ext('NotificationDailySettingsScreen')]: [hasDailyMessages],
};

export const middleware = [
  hideUselessShortcuts(
    ({ screen }, state) => subjects[screen ?? '']?.every((isThere) => !isThere(state)) ?? false,
  ),
  setPriority(askAtFirstLaunch, priorities.LAST),
  followLanguage,
];
