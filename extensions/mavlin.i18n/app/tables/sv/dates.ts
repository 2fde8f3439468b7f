import dayjs from 'dayjs';
import sv from 'dayjs/locale/sv';

// Times stand alone, on narrow cards too: "för 6 månader sedan" would be cut.
dayjs.locale({ ...sv, relativeTime: { ...sv.relativeTime, past: '%s sedan' } }, undefined, true);
