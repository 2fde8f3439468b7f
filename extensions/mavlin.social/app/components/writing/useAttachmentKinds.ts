import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getGiphyApiKey, getWallSettings } from '../../state';

/** What may go with a text in this app. Without a key for their service there are no GIFs. */
export function useAttachmentKinds() {
  const {
    enablePhotoAttachments: withPictures,
    enableVideoAttachments: withVideos,
    enableGifAttachments,
  } = useSelector(getWallSettings);
  const withGifs = !!useSelector(getGiphyApiKey) && enableGifAttachments;

  return useMemo(() => {
    const own = [
      ...(withPictures ? ['image' as const] : []),
      ...(withVideos ? ['video' as const] : []),
    ];
    return {
      /** Of those on her device. */
      own,
      withGifs,
      isAny: withGifs || own.length > 0,
    };
  }, [withPictures, withVideos, withGifs]);
}
