import { alert, type CompressedMedia } from '@mavlin/device';
import { compressImage, compressVideo } from 'mavlin.application';
import type { PostAttachment } from '../state';
import { text } from '../texts';

const MB = 1048576;
/** The largest size for each kind, in megabytes. */
const LIMITS = { image: 10, gif: 10, video: 25 } as const;

export interface Progress {
  /** Called with the progress in percent. */
  onProgress?: (percent: number) => void;
  /** Called with the id with which the compression can be cancelled. */
  onStart?: (cancellationId: string) => void;
}

/** Compresses an attachment. GIFs stay as they are, since there is no compression for them. */
function compress(
  { uri, size, type }: PostAttachment,
  { onProgress, onStart }: Progress,
): Promise<CompressedMedia> {
  if (type === 'gif') return Promise.resolve({ uri, size: Number(size) });
  if (type === 'image') return compressImage(uri);

  const reportProgress = (done: number) => {
    onProgress?.(Math.round(done * 100));
  };

  return compressVideo(uri, reportProgress, onStart);
}

/** Asks whether to post a video although it may contain the place where it was taken. */
const confirmLocation = () =>
  new Promise<boolean>((resolve) => {
    const resolveWith = (isConfirmed: boolean) => () => {
      resolve(isConfirmed);
    };

    alert(text('unknownPlaceAlertTitle'), text('unknownPlaceAlertMessage'), [
      { text: text('cancelButtonLabel'), style: 'cancel', onPress: resolveWith(false) },
      { text: text('showUnknownPlaceButtonLabel'), onPress: resolveWith(true) },
    ]);
  });

/**
 * Compresses an attachment and checks its size. Resolves with undefined if the user decides not to
 * post it, and rejects with a message for her if it can't be posted.
 */
export async function processAttachment(
  attachment: PostAttachment,
  progress: Progress = {},
): Promise<PostAttachment | undefined> {
  const { type } = attachment;
  const { uri, size, mayContainLocation } = await compress(attachment, progress).catch(
    (cause: unknown) => {
      throw new Error(text('attachmentError'), { cause });
    },
  );

  const maxSize = LIMITS[type];
  if (size > maxSize * MB) throw new Error(text('attachmentSizeWarning', { maxSize }));

  if (mayContainLocation && !(await confirmLocation())) return undefined;

  return { uri, size, type, processed: true };
}
