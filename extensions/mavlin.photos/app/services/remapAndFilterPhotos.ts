import { cloneStatus, type Item } from '@mavlin/vorsa-io';

type PhotoItem = Item<{
  name?: string;
  description?: string;
  timeUpdated?: string;
  image?: { url?: string } | null;
}>;

/** A photo as lists and gallery show it. */
export type GalleryPhoto = Item<{
  source: { uri: string };
  title?: string;
  description?: string;
  timeUpdated?: string;
}>;

const made = new WeakMap<readonly PhotoItem[], readonly GalleryPhoto[]>();

/**
 * The items that have a picture. The same list gives the same photos, and they know as much of
 * their loading as it does.
 */
export function remapAndFilterPhotos(items: readonly PhotoItem[]): readonly GalleryPhoto[] {
  let photos = made.get(items);
  if (photos) return photos;
  photos = items.flatMap(({ id, type, name: title, description, timeUpdated, image }) =>
    image?.url ? { id, type, source: { uri: image.url }, title, description, timeUpdated } : [],
  );
  cloneStatus(items, photos);
  made.set(items, photos);

  return photos;
}
