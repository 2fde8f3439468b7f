import {
  media,
  platform,
  type CompressedMedia,
  type ImageCompression,
  type VideoCompression,
} from '@mavlin/device';

const IMAGE_COMPRESSION_OPTIONS: ImageCompression = {
  compressionMethod: 'auto',
  maxWidth: 1280,
  maxHeight: 1280,
  quality: 0.8,
  output: 'jpg',
};

const VIDEO_COMPRESSION_OPTIONS: VideoCompression = { compressionMethod: 'auto', maxSize: 1280 };

/** Compresses a picture for sending. Resolves to its new URI and its size in bytes. */
export const compressImage = (
  uri: string,
  options = IMAGE_COMPRESSION_OPTIONS,
): Promise<CompressedMedia> => media.compressImage(uri, options);

/** The path of the file behind the URI that a picker has returned. */
export const getAttachmentFilePath = (uri: string, kind: 'image' | 'video'): Promise<string> =>
  media.getRealPath(uri, kind);

// URIs in the phone's photo library, which the compression can't read.
const isInLibrary = (uri: string): boolean =>
  uri.includes('ph://') || (platform === 'android' && uri.includes('content://'));

/**
 * Compresses a video. `onProgress` gets a fraction from 0 to 1, and `getCancellationId` the id with
 * which the compression can be cancelled.
 */
export async function compressVideo(
  uri: string,
  onProgress?: (done: number) => void,
  getCancellationId?: (id: string) => void,
  options = VIDEO_COMPRESSION_OPTIONS,
): Promise<CompressedMedia> {
  const source = isInLibrary(uri) ? await getAttachmentFilePath(uri, 'video') : uri;
  return media.compressVideo(source, options, onProgress, getCancellationId);
}

/** Creates a picture of a frame of a video. */
export async function createVideoThumbnail(uri: string): Promise<{ path: string }> {
  // `getAttachmentFilePath` would download the whole video.
  const isRemote = /^https?:/i.test(uri);
  return media.createVideoThumbnail(isRemote ? uri : await getAttachmentFilePath(uri, 'video'));
}
