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
 * One silent message brings the texts for a day. Some of them are shown, each at a moment of its
 * own within her hours.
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
  const bringsTexts = silent && isMultiple;
  const areWanted = hasDailyMessages(state) && dailyMessages;
  if (!bringsTexts || !areWanted) return;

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

/** While the app does not run there is no store, only what it has saved. */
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
