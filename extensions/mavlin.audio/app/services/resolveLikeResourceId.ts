import type { SoundLabel } from '@mavlin/device';
import { md5 } from 'js-md5';
import slugify from 'slugify';
import { getTrackInfoText } from './getTrackInfoText';

/**
 * The id under which the likes of a track are kept, whoever plays it. They would be lost if it came
 * out differently.
 */
export const resolveLikeResourceId = (track: SoundLabel): string =>
  md5(slugify(getTrackInfoText(track) ?? '')).slice(0, 16);
