export interface ImageCompression { maxWidth?: number; maxHeight?: number; quality?: number; compressionMethod?: 'auto' | 'manual'; output?: 'jpg' | 'png' }
export interface VideoCompression { maxSize?: number; compressionMethod?: 'auto' | 'manual' }

export interface CompressedMedia {
  uri: string;
  /** In bytes. */
  size: number;
}

export interface MediaTools {
  compressImage(uri: string, options: ImageCompression): Promise<CompressedMedia>;
  /** `onProgress` gets a fraction from 0 to 1, `onStart` the id with which the work can be cancelled. */
  compressVideo(uri: string, options: VideoCompression, onProgress?: (done: number) => void, onStart?: (id: string) => void): Promise<CompressedMedia>;
  cancelVideoCompression(id: string): Promise<void>;
  createVideoThumbnail(uri: string): Promise<{ path: string }>;
  /** The file behind the address that a picker gave. */
  getRealPath(uri: string, kind: 'image' | 'video'): Promise<string>;
  /** Removes what earlier compressions left on the device. */
  clearCache(): Promise<void>;
}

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
