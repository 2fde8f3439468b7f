import {
  findLostPhotos,
  pickPhotos,
  randomId,
  type PhotoRequest,
  type PickedPhoto,
} from '@mavlin/device';
import { compressImage } from 'mavlin.application';

const SIZE = { maxWidth: 500, maxHeight: 500, quality: 0.8 };

/** Makes photos as small as a profile shows them. */
const prepare = (photos: readonly PickedPhoto[]): Promise<readonly PickedPhoto[]> =>
  // Everybody can read the address under which it will lie, and the file's own name may say who is
  // in it, or where.
  Promise.all(
    photos.map(async ({ uri }) => ({
      uri: (await compressImage(uri, SIZE)).uri,
      name: `${randomId()}.jpg`,
    })),
  );

/** Lets the user pick photos for a profile. Gives none when she turns back. */
export const pickImages = async (request: PhotoRequest): Promise<readonly PickedPhoto[]> =>
  prepare(await pickPhotos(request));

/** Those that she has taken for that place before the phone ended the app behind the camera. */
export const findLostImages = async (place: string): Promise<readonly PickedPhoto[]> =>
  prepare(await findLostPhotos(place));
