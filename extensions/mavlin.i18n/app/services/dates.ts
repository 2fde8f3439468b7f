import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import 'dayjs/locale/ar';
import 'dayjs/locale/bn';
import 'dayjs/locale/es';
import 'dayjs/locale/hi';
import 'dayjs/locale/pt';
import 'dayjs/locale/sv';

dayjs.extend(relativeTime);

export const setDateLocale = (locale: string): void => { dayjs.locale(locale); };

type Time = string | number | Date;

/** Whether it is a time at all: content without one often says 1970. */
export const isTime = (time: Time | null | undefined): time is Time => !!time && dayjs(time).valueOf() > 0;

/** "3 days ago", in the user's language; nothing for what is no time. */
export const fromNow = (time: Time | null | undefined): string => (isTime(time) ? dayjs(time).fromNow() : '');

export const formatDate = (time: Time | null | undefined, format: string): string => (isTime(time) ? dayjs(time).format(format) : '');
