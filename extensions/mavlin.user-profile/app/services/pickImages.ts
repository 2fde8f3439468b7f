import { pickPhotos, type PhotoRequest, type PickedPhoto } from '@mavlin/device';
import { compressImage } from 'mavlin.application';

const SIZE = { maxWidth: 500, maxHeight: 500, quality: 0.8 };

/**
 * Lets the user pick photos, and makes them as small as a profile shows them. Gives none when she
 * turns back.
 */
export async function pickImages(request: PhotoRequest): Promise<readonly PickedPhoto[]> {
  const photos = await pickPhotos(request);
  // Two photos may bear one name, and the later one must not take the place of the other.
  return Promise.all(
    photos.map(async ({ uri, name }) => ({
      uri: (await compressImage(uri, SIZE)).uri,
      name: `${Date.now()}-${name}`,
    })),
  );
}
