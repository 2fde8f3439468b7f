import dayjs from 'dayjs';
import hi from 'dayjs/locale/hi';

// Corrects words that the library misspells.
const weekdays = hi.weekdays?.map((day) => day.replace('गुरू', 'गुरु'));
const relativeTime = { ...hi.relativeTime, h: 'एक घंटे', M: 'एक महीने' };

dayjs.locale({ ...hi, weekdays, relativeTime }, undefined, true);
