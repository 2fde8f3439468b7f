import type { SoundLabel } from '@mavlin/device';
import { md5 } from 'js-md5';
import slugify from 'slugify';
import { getTrackInfoText } from './getTrackInfoText';

/**
 * The id under which the likes of a track are stored on the server. It must not change, or they
 * would be lost.
 */
export const resolveLikeResourceId = (track: SoundLabel): string =>
  md5(slugify(getTrackInfoText(track) ?? '')).slice(0, 16);
