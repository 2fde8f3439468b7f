const twoDigits = (count: number) => String(count).padStart(2, '0');

/** Formats seconds, rounded down: 3725.9 becomes "1:02:05". */
export function convertSecondsToTimeDisplay(time = 0): string {
  const seconds = Math.floor(time);
  if (!seconds) return '0:00';
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  const rest = twoDigits(seconds % 60);
  return hours > 0 ? `${hours}:${twoDigits(minutes)}:${rest}` : `${minutes}:${rest}`;
}
