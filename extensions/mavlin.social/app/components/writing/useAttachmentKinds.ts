import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getGiphyApiKey, getWallSettings } from '../../state';

/** The kinds of attachments that the app allows. GIFs need an API key, too. */
export function useAttachmentKinds() {
  const {
    enablePhotoAttachments: hasPictures,
    enableVideoAttachments: hasVideos,
    enableGifAttachments,
  } = useSelector(getWallSettings);
  const hasGifs = !!useSelector(getGiphyApiKey) && enableGifAttachments;

  return useMemo(() => {
    const mediaKinds = [
      ...(hasPictures ? ['image' as const] : []),
      ...(hasVideos ? ['video' as const] : []),
    ];
    return {
      /** The kinds that can be picked on the device. */
      mediaKinds,
      hasGifs,
      isAny: hasGifs || mediaKinds.length > 0,
    };
  }, [hasPictures, hasVideos, hasGifs]);
}
