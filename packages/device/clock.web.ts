/** Whether the browser shows the time with 24 hours. */
export const uses24HourClock = (): boolean =>
  !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12;
