import dayjs from 'dayjs';
import bn from 'dayjs/locale/bn';

// Corrects words that the library misspells.
const relativeTime = { ...bn.relativeTime, h: 'এক ঘণ্টা', hh: '%d ঘণ্টা' };

dayjs.locale({ ...bn, relativeTime }, undefined, true);
