/** Whether the browser's clock counts to 24. */
export const uses24HourClock = (): boolean =>
  !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12;
