import { sizeWithin } from './sizeWithin';
import type { MediaTools } from './types';

// Loaded when it is first needed: the start has no use for it.
const compressor = () => import('react-native-compressor');

const nameOf = (uri: string): string | undefined => uri.split('/').pop();

export const media: MediaTools = {
  async compressImage(uri, options) {
    // Not by the compressor: it leaves in the picture where it was taken, for everybody to read who
    // gets to see it.
    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
    const image = await ImageManipulator.manipulate(uri).renderAsync();
    const small = await ImageManipulator.manipulate(image)
      .resize(sizeWithin(image, options))
      .renderAsync();
    const { uri: compressed } = await small.saveAsync({
      compress: options.quality,
      format: options.output === 'png' ? SaveFormat.PNG : SaveFormat.JPEG,
    });
    const { size } = await (await compressor()).getImageMetaData(compressed);

    return { uri: compressed, size };
  },
  async compressVideo(uri, options, onProgress, onStart) {
    const { getVideoMetaData, Video } = await compressor();
    const compressed = await Video.compress(
      uri,
      { ...options, ...(onStart && { getCancellationId: onStart }) },
      onProgress,
    );
    // An iPhone that fails gives the video back as it was, with the place where it was taken.
    if (nameOf(compressed) === nameOf(uri)) throw new Error('The phone leaves the video as it is.');

    return { uri: compressed, ...(await getVideoMetaData(compressed)) };
  },
  cancelVideoCompression: async (id) => {
    (await compressor()).Video.cancelCompression(id);
  },
  createVideoThumbnail: async (uri) => (await compressor()).createVideoThumbnail(uri),
  getRealPath: async (uri, kind) => (await compressor()).getRealPath(uri, kind),
  clearCache: async () => {
    await (await compressor()).clearCache();
  },
};
