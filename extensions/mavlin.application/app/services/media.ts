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

/** Makes a picture ready to be sent. Tells its new address and its size in bytes. */
export const compressImage = (
  uri: string,
  options = IMAGE_COMPRESSION_OPTIONS,
): Promise<CompressedMedia> => media.compressImage(uri, options);

/** The file behind the address that a picker gave. */
export const getAttachmentFilePath = (uri: string, kind: 'image' | 'video'): Promise<string> =>
  media.getRealPath(uri, kind);

// Addresses inside the phone's photo library, which the compression can't read.
const isInLibrary = (uri: string): boolean =>
  uri.includes('ph://') || (platform === 'android' && uri.includes('content://'));

/**
 * `onProgress` gets a fraction from 0 to 1, `getCancellationId` the id with which the work can be
 * cancelled.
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

/** A picture out of a video. */
export async function createVideoThumbnail(uri: string): Promise<{ path: string }> {
  // To ask for the file of one on the web would bring all of it to the phone.
  const isOnWeb = /^https?:/i.test(uri);
  return media.createVideoThumbnail(isOnWeb ? uri : await getAttachmentFilePath(uri, 'video'));
}
