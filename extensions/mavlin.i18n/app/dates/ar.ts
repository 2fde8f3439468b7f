import dayjs from 'dayjs';
import ar from 'dayjs/locale/ar';

/** Two have a word of their own, three to ten take the plural, and more than ten the singular. */
const counted = (two: string, few: string, many: string) => (count: number) =>
  count === 2 ? two : `${count} ${count > 10 ? many : few}`;

// The library knows one word for any number, and takes noon for morning.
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
