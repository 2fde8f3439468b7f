import type { PhotoRequest, PickedPhoto } from './types';

// Loaded when it is first needed: the start has no use for it.
const picker = () => import('expo-image-picker');

export async function pickPhotos({
  from,
  limit,
  isRound = false,
  kinds = ['image'],
}: PhotoRequest): Promise<readonly PickedPhoto[]> {
  const { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } =
    await picker();
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) {
    throw Object.assign(new Error('The camera may not be used.'), { name: 'NotAllowedError' });
  }

  const launch = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch({
    mediaTypes: kinds.map((kind) => `${kind}s` as const),
    ...(isRound
      ? { allowsEditing: true, aspect: [1, 1], shape: 'oval' }
      : { allowsMultipleSelection: limit > 1, selectionLimit: limit }),
  });

  // Not every phone minds the limit.
  return (assets ?? []).slice(0, limit).map(({ uri, fileName, mimeType, type, fileSize }) => ({
    uri,
    name: fileName ?? uri.split('/').pop()!,
    type: mimeType ?? type ?? undefined,
    size: fileSize,
  }));
}
