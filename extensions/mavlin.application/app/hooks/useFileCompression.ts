import { useState } from 'react';
import { isWeb } from '@mavlin/core';
import {
  media,
  type CompressedMedia,
  type ImageCompression,
  type VideoCompression,
} from '@mavlin/device';
import { compressImage, compressVideo } from '../services/media';

/**
 * Compresses the attachments of the user; `compressing` is true meanwhile. Both functions resolve
 * also after a failure: a video to undefined, an image to an object with the `error`.
 */
export function useFileCompression() {
  const [compressing, setCompressing] = useState(false);
  const [cancellationId, setCancellationId] = useState<string>();

  return {
    compressing,
    cancellationId,
    async compressVideo(
      uri: string,
      onProgress?: (done: number) => void,
      options?: VideoCompression,
    ): Promise<CompressedMedia | undefined> {
      setCompressing(true);
      try {
        return await compressVideo(uri, onProgress, setCancellationId, options);
      } catch (error) {
        console.warn('A video could not be compressed.', error);
        return undefined;
      } finally {
        setCompressing(false);
        setCancellationId(undefined);
      }
    },
    async compressImage(
      uri: string,
      options?: ImageCompression,
    ): Promise<CompressedMedia | { error: unknown }> {
      setCompressing(true);
      try {
        return await compressImage(uri, options);
      } catch (error) {
        return { error };
      } finally {
        setCompressing(false);
      }
    },
    async cancelCompression(): Promise<void> {
      if (isWeb) return;
      if (cancellationId) await media.cancelVideoCompression(cancellationId);
      setCancellationId(undefined);
    },
  };
}
