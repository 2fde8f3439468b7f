import { alert, type CompressedMedia } from '@mavlin/device';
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

/** A GIF stays as it is: nothing here makes one smaller. */
function shrink(
  { uri, size, type }: PostAttachment,
  { onProgress, onStart }: Progress,
): Promise<CompressedMedia> {
  if (type === 'gif') return Promise.resolve({ uri, size: Number(size) });
  if (type === 'image') return compressImage(uri);

  const tellProgress = (done: number) => {
    onProgress?.(Math.round(done * 100));
  };

  return compressVideo(uri, tellProgress, onStart);
}

/** Whether she wants to show a video although it may tell everybody where she lives. */
const askWhetherToShowPlace = () =>
  new Promise<boolean>((answer) => {
    const answering = (isWanted: boolean) => () => {
      answer(isWanted);
    };

    alert(text('unknownPlaceAlertTitle'), text('unknownPlaceAlertMessage'), [
      { text: text('cancelButtonLabel'), style: 'cancel', onPress: answering(false) },
      { text: text('showUnknownPlaceButtonLabel'), onPress: answering(true) },
    ]);
  });

/**
 * Makes what goes with a text as small as it gets. Gives nothing when she would rather keep it, and
 * rejects with what to tell her when it can't be sent.
 */
export async function processAttachment(
  attachment: PostAttachment,
  progress: Progress = {},
): Promise<PostAttachment | undefined> {
  const { type } = attachment;
  const { uri, size, mayContainLocation } = await shrink(attachment, progress).catch(
    (cause: unknown) => {
      throw new Error(text('attachmentError'), { cause });
    },
  );

  const maxSize = LIMITS[type];
  if (size > maxSize * MB) throw new Error(text('attachmentSizeWarning', { maxSize }));

  if (mayContainLocation && !(await askWhetherToShowPlace())) return undefined;

  return { uri, size, type, processed: true };
}
