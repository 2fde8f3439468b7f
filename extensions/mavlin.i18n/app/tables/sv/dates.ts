import sv from 'dayjs/locale/sv';

// A narrow card has no room for "för 6 månader sedan".
export const dates = {
  ...sv,
  relativeTime: { ...sv.relativeTime, past: '%s sedan', mm: '%d min', MM: '%d mån' },
};
