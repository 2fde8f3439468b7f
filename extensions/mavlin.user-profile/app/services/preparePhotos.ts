import { randomId, type PickedPhoto } from '@mavlin/device';
import { compressImage } from 'mavlin.application';

const SIZE = { maxWidth: 500, maxHeight: 500, quality: 0.8 };

/** Compresses photos to the size in which a profile shows them, and renames them. */
export const preparePhotos = (photos: readonly PickedPhoto[]): Promise<readonly PickedPhoto[]> =>
  // The name becomes part of a public URL, and the original one may say who is in the photo, or
  // where it was taken.
  Promise.all(
    photos.map(async ({ uri }) => ({
      uri: (await compressImage(uri, SIZE)).uri,
      name: `${randomId()}.jpg`,
    })),
  );
