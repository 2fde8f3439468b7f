import type { SoundLabel } from '@mavlin/device';

/** "Artist · Title", or what there is of it. */
export const getTrackInfoText = (
  { artist, title }: SoundLabel = {},
  separator = ' · ',
): string | null => [artist, title].filter(Boolean).join(separator) || null;
