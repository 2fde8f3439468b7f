import { cloneStatus, type Item } from '@mavlin/vorsa-io';

type PhotoItem = Item<{
  name?: string;
  description?: string;
  timeUpdated?: string;
  image?: { url?: string } | null;
}>;

/** A photo as the lists and the gallery show it. */
export type GalleryPhoto = Item<{
  source: { uri: string };
  title?: string;
  description?: string;
  timeUpdated?: string;
}>;

const cache = new WeakMap<readonly PhotoItem[], readonly GalleryPhoto[]>();

/**
 * Converts loaded items to photos, without those that have no image. The result is cached for each
 * list, and has its status.
 */
export function remapAndFilterPhotos(items: readonly PhotoItem[]): readonly GalleryPhoto[] {
  let photos = cache.get(items);
  if (photos) return photos;
  photos = items.flatMap(({ id, type, name: title, description, timeUpdated, image }) =>
    image?.url ? { id, type, source: { uri: image.url }, title, description, timeUpdated } : [],
  );
  cloneStatus(items, photos);
  cache.set(items, photos);

  return photos;
}
