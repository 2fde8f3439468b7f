import dayjs from 'dayjs';
import bn from 'dayjs/locale/bn';

// What the library misspells.
dayjs.locale({ ...bn, relativeTime: { ...bn.relativeTime, h: 'এক ঘণ্টা', hh: '%d ঘণ্টা' } }, undefined, true);
