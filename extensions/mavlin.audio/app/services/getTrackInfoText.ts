import type { SoundLabel } from '@mavlin/device';

/** "Artist · Title", one of them if the other is missing, or `null`. */
export const getTrackInfoText = (
  { artist, title }: SoundLabel = {},
  separator = ' · ',
): string | null => [artist, title].filter(Boolean).join(separator) || null;
