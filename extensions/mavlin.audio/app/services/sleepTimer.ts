import { I18n, type AppDispatch } from '@mavlin/core';
import { LONGEST_CALL_MS } from '@mavlin/device';
import { Toast } from '@mavlin/ui';
import { unavailableInWeb } from 'mavlin.application';
import { ext } from '../ext';
import { TrackPlayer } from '../player';
import { setSleepTimer, type SleepTimerRecord } from '../state';

const MINUTE = 60_000;

const endOf = ({ duration, startedAt }: SleepTimerRecord): number =>
  Date.parse(startedAt) + duration * MINUTE;

/** The remaining milliseconds, 0 once the timer has run out. */
export const timeLeft = (timer: SleepTimerRecord): number => Math.max(0, endOf(timer) - Date.now());

/** Rounds up, so that the last minute is shown as 1. */
export const toMinutes = (milliseconds: number): number => Math.ceil(milliseconds / MINUTE);

const showToast = () => {
  Toast.showInfo({
    title: I18n.t(ext('sleepTimerToastTitle')),
    message: I18n.t(ext('sleepTimerToastMessage')),
    iconName: 'clock',
  });
};

/** Pauses the player when the timer has run out, and forgets the timer. */
export function endSleepTimer(dispatch: AppDispatch, timer: SleepTimerRecord): void {
  dispatch(setSleepTimer(null));

  // A phone that plays nothing sleeps, and notices only when a sound is resumed that the time is up.
  // The end of a call must not resume it, but the user may.
  const isResumedByUser = Date.now() - endOf(timer) > LONGEST_CALL_MS;
  if (isResumedByUser) return;

  void TrackPlayer.pause();
  unavailableInWeb(showToast)();
}
