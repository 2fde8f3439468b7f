import { formatDate, formatTime } from 'mavlin.i18n';

/** "Mar 5 • 14:07", or an empty text without a time. */
export const formatTimestamp = (time?: number): string =>
  time ? `${formatDate(time, 'shortDay')} • ${formatTime(time)}` : '';

/** "March 5, 2027, 14:07", or an empty text for a message that was sent at once. */
export const formatDeliveryTime = (time?: string | Date): string =>
  time ? `${formatDate(time, 'date')}, ${formatTime(time)}` : '';
