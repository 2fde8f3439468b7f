/*
 * Corrects spellings in dayjs's Hindi locale, such as 'गुरूवार' to 'गुरुवार'.
 */
import hi from 'dayjs/locale/hi';

// What the library misspells.
const weekdays = hi.weekdays?.map((day) => day.replace('गुरू', 'गुरु'));

/**
 * The spread comes first so that the corrections after it win.
 */
export const dates = {
  ...hi,
  weekdays,
  relativeTime: { ...hi.relativeTime, h: 'एक घंटे', M: 'एक महीने' },
};
