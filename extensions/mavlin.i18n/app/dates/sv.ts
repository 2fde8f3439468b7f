import dayjs from 'dayjs';
import sv from 'dayjs/locale/sv';

// A narrow card has no room for "för 6 månader sedan".
const relativeTime = { ...sv.relativeTime, past: '%s sedan', mm: '%d min', MM: '%d mån' };

dayjs.locale({ ...sv, relativeTime }, undefined, true);
