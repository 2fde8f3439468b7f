import {
  alert,
  findLostPhotos,
  openExternal,
  pickPhotos,
  type MediaKind,
  type PhotoRequest,
  type PickedPhoto,
} from '@mavlin/device';
import { ext } from '../ext';
import type { PostAttachment } from '../state';
import { text } from '../texts';

/** "image/jpeg" is an image, "image/gif" moves. */
const kindOf = (type: string): PostAttachment['type'] =>
  type === 'image/gif' ? 'gif' : type.startsWith('video') ? 'video' : 'image';

export const toAttachment = ({ uri, type = '', size = 0 }: PickedPhoto): PostAttachment => ({
  uri,
  type: kindOf(type),
  size,
});

function tellRefusal(): void {
  const openSettings = () => {
    openExternal('app-settings:').catch(console.warn);
  };

  alert(
    text('noPermissionsAlertTitle'),
    text('noCameraPermissionsAlertText'),
    [
      { text: text('cancelButtonLabel'), style: 'cancel' },
      { text: text('openSettingsButtonLabel'), onPress: openSettings },
    ],
    { cancelable: true },
  );
}

/** Where she is writing: a comment on that status, or a status. */
const placeOf = (statusId?: number): string => `${ext()} ${statusId ?? 'wall'}`;

/** What she has taken to go with her words before the phone ended the app behind the camera. */
export async function findLostAttachment(statusId?: number): Promise<PostAttachment | undefined> {
  const [found] = await findLostPhotos(placeOf(statusId));
  return found && toAttachment(found);
}

/**
 * Lets the user take or choose something of these kinds, to go with a status or with a comment on
 * one; gives nothing when she turns back.
 */
export async function pickAttachment(
  from: PhotoRequest['from'],
  kinds: readonly MediaKind[],
  statusId?: number,
): Promise<PostAttachment | undefined> {
  try {
    const [picked] = await pickPhotos({ from, limit: 1, kinds, place: placeOf(statusId) });
    return picked && toAttachment(picked);
  } catch (cause) {
    if ((cause as Error).name === 'NotAllowedError') tellRefusal();
    else alert(text('attachmentError'));
    return undefined;
  }
}
