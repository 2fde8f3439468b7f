import bn from 'dayjs/locale/bn';

// What the library misspells.
export const dates = { ...bn, relativeTime: { ...bn.relativeTime, h: 'এক ঘণ্টা', hh: '%d ঘণ্টা' } };
