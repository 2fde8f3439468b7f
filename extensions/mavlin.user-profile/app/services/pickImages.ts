import {
  findLostPhotos,
  pickPhotos,
  randomId,
  type PhotoRequest,
  type PickedPhoto,
} from '@mavlin/device';
import { compressImage } from 'mavlin.application';

const SIZE = { maxWidth: 500, maxHeight: 500, quality: 0.8 };

/** Compresses photos to the size in which a profile shows them, and renames them. */
const prepare = (photos: readonly PickedPhoto[]): Promise<readonly PickedPhoto[]> =>
  // The name becomes part of a public URL, and the original one may say who is in the photo, or
  // where it was taken.
  Promise.all(
    photos.map(async ({ uri }) => ({
      uri: (await compressImage(uri, SIZE)).uri,
      name: `${randomId()}.jpg`,
    })),
  );

/** Lets the user pick photos for a profile. Resolves to an empty list when she cancels. */
export const pickImages = async (request: PhotoRequest): Promise<readonly PickedPhoto[]> =>
  prepare(await pickPhotos(request));

/** Finds photos for a field that she took before the system closed the app behind the camera. */
export const findLostImages = async (place: string): Promise<readonly PickedPhoto[]> =>
  prepare(await findLostPhotos(place));
