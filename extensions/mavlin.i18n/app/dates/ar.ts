import dayjs from 'dayjs';
import ar from 'dayjs/locale/ar';

/** Arabic has a dual form for 2, the plural for 3 to 10, and the singular for more than 10. */
const counted = (two: string, few: string, many: string) => (count: number) =>
  count === 2 ? two : `${count} ${count > 10 ? many : few}`;

// Corrects the library, which uses the same word for every number, and "a.m." at noon.
const relativeTime = {
  ...ar.relativeTime,
  mm: counted('دقيقتين', 'دقائق', 'دقيقة'),
  hh: counted('ساعتين', 'ساعات', 'ساعة'),
  dd: counted('يومين', 'أيام', 'يومًا'),
  MM: counted('شهرين', 'أشهر', 'شهرًا'),
  yy: counted('عامين', 'أعوام', 'عامًا'),
};

const dates = {
  ...ar,
  relativeTime,
  meridiem: (hour: number) => (hour < 12 ? 'ص' : 'م'),
} as unknown as ILocale;

dayjs.locale(dates, undefined, true);
