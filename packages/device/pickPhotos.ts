import type { ImagePickerAsset } from 'expo-image-picker';
import { storage } from './storage';
import type { PhotoRequest, PickedPhoto } from './types';

/** For which place the photos are that she takes or chooses at this moment. */
const PICKING_FOR = 'device.pickingFor';

// Loaded when it is first needed: the start has no use for it.
const picker = () => import('expo-image-picker');

const toPhotos = (assets: readonly ImagePickerAsset[] | null): readonly PickedPhoto[] =>
  (assets ?? []).map(({ uri, fileName, mimeType, type, fileSize }) => ({
    uri,
    name: fileName ?? uri.split('/').pop()!,
    type: mimeType ?? type ?? undefined,
    size: fileSize,
  }));

export async function pickPhotos({
  from,
  limit,
  place,
  isRound = false,
  kinds = ['image'],
}: PhotoRequest): Promise<readonly PickedPhoto[]> {
  const { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } =
    await picker();
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) {
    throw Object.assign(new Error('The camera may not be used.'), { name: 'NotAllowedError' });
  }

  await storage.setItem(PICKING_FOR, place).catch(console.warn);
  const launch = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch({
    mediaTypes: kinds.map((kind) => `${kind}s` as const),
    ...(isRound
      ? { allowsEditing: true, aspect: [1, 1], shape: 'oval' }
      : { allowsMultipleSelection: limit > 1, selectionLimit: limit }),
  }).finally(() => storage.removeItem(PICKING_FOR).catch(console.warn));

  // Not every phone minds the limit.
  return toPhotos(assets).slice(0, limit);
}

/**
 * Android may end the app while she is at the camera. What she has taken there for that place waits
 * for the app's next run.
 */
export async function findLostPhotos(place: string): Promise<readonly PickedPhoto[]> {
  if ((await storage.getItem(PICKING_FOR)) !== place) return [];
  await storage.removeItem(PICKING_FOR);
  const { getPendingResultAsync } = await picker();
  const found = await getPendingResultAsync();
  return found && 'assets' in found ? toPhotos(found.assets) : [];
}
