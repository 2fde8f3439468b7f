import dayjs from 'dayjs';
import hi from 'dayjs/locale/hi';

// What the library misspells.
const weekdays = hi.weekdays?.map((day) => day.replace('गुरू', 'गुरु'));
dayjs.locale({ ...hi, weekdays, relativeTime: { ...hi.relativeTime, h: 'एक घंटे', M: 'एक महीने' } }, undefined, true);
