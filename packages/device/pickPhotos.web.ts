import { createBlobUrl } from './blobs.web';
import type { PhotoRequest, PickedPhoto } from './types';

/**
 * The browser's own chooser. On a phone it opens the camera when asked to; elsewhere there are only
 * files.
 */
export const pickPhotos = ({
  from,
  limit,
  kinds = ['image'],
}: PhotoRequest): Promise<readonly PickedPhoto[]> =>
  new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), {
      type: 'file',
      accept: kinds.map((kind) => `${kind}/*`).join(),
      multiple: limit > 1,
    });
    // Even an empty text would mean the camera.
    if (from === 'camera') input.capture = 'user';

    input.onchange = () => {
      resolve(
        [...(input.files ?? [])].slice(0, limit).map((file) => ({
          uri: createBlobUrl(file),
          name: file.name,
          type: file.type,
          size: file.size,
        })),
      );
    };

    input.oncancel = () => {
      resolve([]);
    };

    input.click();
  });

/** A page waits for its photos. */
export const findLostPhotos = (_place: string): Promise<readonly PickedPhoto[]> =>
  Promise.resolve([]);
