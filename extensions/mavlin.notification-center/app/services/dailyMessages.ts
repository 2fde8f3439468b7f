import { SAVED_SLICE_PREFIX, type AppState } from '@mavlin/core';
import { randomId, storage, type PushMessage } from '@mavlin/device';
import { isRecord } from '@mavlin/values';
import { ext as applicationExt } from 'mavlin.application';
import { resolveNotificationData } from 'mavlin.push-notifications';
import { ext } from '../ext';
import { getNotificationSettings, getSettings, hasDailyMessages } from '../state';
import { schedule } from './localNotifications';
import { nextOccurrence, timeOnDay } from './timeOfDay';

/**
 * Schedules the daily messages. One silent push message brings the texts for a day; some of them
 * are picked and shown at random times within the hours that the user has chosen.
 */
export async function scheduleDailyMessages(push: PushMessage, state: AppState): Promise<void> {
  const {
    silent,
    isMultiple,
    actions = [],
    numberOfMessages = '',
    title = '',
  } = resolveNotificationData(push);
  const { chime } = getSettings(state);
  const {
    dailyMessages,
    dailyMessagesSettings: { beginsAt, endsAt },
  } = getNotificationSettings(state);
  const hasTexts = silent && isMultiple;
  const areEnabled = hasDailyMessages(state) && dailyMessages;
  if (!hasTexts || !areEnabled) return;

  const texts = actions.flatMap(({ message }) => message ?? []);
  const begin = timeOnDay(beginsAt).getTime();
  const length = timeOnDay(endsAt).getTime() - begin;
  const chosen = Array.from(
    { length: Math.min(parseInt(numberOfMessages) || 0, texts.length) },
    () => texts.splice(Math.floor(Math.random() * texts.length), 1)[0]!,
  );

  await Promise.all(
    chosen.map((message) =>
      schedule('daily', randomId(), {
        title,
        message,
        soundName: chime?.fileName,
        date: nextOccurrence(new Date(begin + Math.random() * length)),
      }),
    ),
  );
}

const readSlice = async (name: string): Promise<unknown> =>
  JSON.parse((await storage.getItem(SAVED_SLICE_PREFIX + name)) ?? 'null');

/**
 * Schedules the daily messages while the app doesn't run: without a store, the settings are read
 * from the saved state.
 */
export async function scheduleFromSavedState(push: PushMessage): Promise<void> {
  const names = [ext(), applicationExt()];
  const slices = await Promise.all(names.map(readSlice));
  if (slices.every(isRecord)) {
    await scheduleDailyMessages(
      push,
      Object.fromEntries(names.map((name, index) => [name, slices[index]])) as unknown as AppState,
    );
  }
}
