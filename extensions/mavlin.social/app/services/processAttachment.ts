import { compressImage, compressVideo } from 'mavlin.application';
import type { PostAttachment } from '../state';
import { text } from '../texts';

const MB = 1048576;
/** In megabytes. */
const LIMITS = { image: 10, gif: 10, video: 25 } as const;

export interface Progress {
  /** Told in percent. */
  onProgress?: (percent: number) => void;
  /** Gets the id with which the work can be cancelled. */
  onStart?: (cancellationId: string) => void;
}

async function shrink(
  { uri, size, type }: PostAttachment,
  { onProgress, onStart }: Progress,
): Promise<PostAttachment> {
  if (type === 'gif') return { uri, size: Number(size), type, extension: 'gif' };
  const made =
    type === 'image'
      ? await compressImage(uri)
      : await compressVideo(
          uri,
          (done) => {
            onProgress?.(Math.round(done * 100));
          },
          onStart,
        );

  return { uri: made.uri, size: made.size, type, extension: type === 'image' ? 'jpg' : 'mp4' };
}

/**
 * Makes what goes with a text as small as it gets. Rejects with what to tell the user when it can't
 * be sent.
 */
export async function processAttachment(
  attachment: PostAttachment,
  progress: Progress = {},
): Promise<PostAttachment> {
  const made = await shrink(attachment, progress).catch((cause: unknown) => {
    throw new Error(text('attachmentError'), { cause });
  });

  const maxSize = LIMITS[made.type];
  if (made.size > maxSize * MB) throw new Error(text('attachmentSizeWarning', { maxSize }));
  return { ...made, processed: true };
}
