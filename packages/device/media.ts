import type { MediaTools } from './types';

// Loaded when it is first needed: the start has no use for it.
const compressor = () => import('react-native-compressor');

export const media: MediaTools = {
  async compressImage(uri, options) {
    const { getImageMetaData, Image } = await compressor();
    const compressed = await Image.compress(uri, options);
    return { uri: compressed, ...(await getImageMetaData(compressed)) };
  },
  async compressVideo(uri, options, onProgress, onStart) {
    const { getVideoMetaData, Video } = await compressor();
    const compressed = await Video.compress(uri, { ...options, ...(onStart && { getCancellationId: onStart }) }, onProgress);
    return { uri: compressed, ...(await getVideoMetaData(compressed)) };
  },
  cancelVideoCompression: async (id) => { (await compressor()).Video.cancelCompression(id); },
  createVideoThumbnail: async (uri) => (await compressor()).createVideoThumbnail(uri),
  getRealPath: async (uri, kind) => (await compressor()).getRealPath(uri, kind),
  clearCache: async () => { await (await compressor()).clearCache(); },
};
