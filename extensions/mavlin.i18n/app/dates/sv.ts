import dayjs from 'dayjs';
import sv from 'dayjs/locale/sv';

// Shorter than the library's texts: "för 6 månader sedan" is too long for a narrow card.
const relativeTime = { ...sv.relativeTime, past: '%s sedan', mm: '%d min', MM: '%d mån' };

dayjs.locale({ ...sv, relativeTime }, undefined, true);
