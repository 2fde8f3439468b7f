import { alert, openExternal, pickPhotos, type PhotoRequest } from '@mavlin/device';
import type { PostAttachment } from '../state';
import { text } from '../texts';

/** "image/jpeg" is an image, "image/gif" moves. */
const kindOf = (type: string): PostAttachment['type'] => (type === 'image/gif' ? 'gif' : type.startsWith('video') ? 'video' : 'image');

function tellRefusal(): void {
  const openSettings = () => { openExternal('app-settings:').catch(console.warn); };
  alert(text('noPermissionsAlertTitle'), text('noCameraPermissionsAlertText'), [
    { text: text('cancelButtonLabel'), style: 'cancel' }, { text: text('openSettingsButtonLabel'), onPress: openSettings },
  ], { cancelable: true });
}

/** Lets the user take or choose a picture or video; gives none when she turns back. */
export async function pickAttachment(from: PhotoRequest['from'], withVideos: boolean): Promise<PostAttachment | undefined> {
  try {
    const [picked] = await pickPhotos({ from, limit: 1, withVideos });
    return picked && { uri: picked.uri, type: kindOf(picked.type ?? ''), size: picked.size ?? 0 };
  } catch (cause) {
    if ((cause as Error).name === 'NotAllowedError') tellRefusal();
    else alert(text('attachmentError'));
    return undefined;
  }
}
