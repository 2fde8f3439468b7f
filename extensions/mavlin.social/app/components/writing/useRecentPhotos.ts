import { useCallback, useEffect, useRef, useState } from 'react';
import {
  onAppState,
  photoLibrary,
  type AppStateName,
  type MediaKind,
  type PickedPhoto,
} from '@mavlin/device';

const PAGE = 5;
const NONE: readonly PickedPhoto[] = [];

/**
 * The newest pictures and videos on her phone, if she lets the app see them. She may take one while
 * she writes: it is there when she comes back.
 */
export function useRecentPhotos(kinds: readonly MediaKind[]) {
  const [photos, setPhotos] = useState(NONE);
  const isAllowed = useRef(false);

  const load = useCallback(
    (after: readonly PickedPhoto[]) => {
      if (!isAllowed.current) return;

      // They are an offer: where they can't be had, the other ways remain.
      photoLibrary.newest(kinds, after.length, PAGE).then((more) => {
        // What has been taken since the last page moves the others on: they come twice.
        const others = more.filter(({ uri }) => !after.some((photo) => photo.uri === uri));
        setPhotos((now) => {
          // The list may have begun anew since this page was asked for.
          const isOutdated = after.length > 0 && now !== after;
          return isOutdated ? now : [...after, ...others];
        });
      }, console.warn);
    },
    [kinds],
  );

  useEffect(() => {
    let last: AppStateName = 'active';
    const stop = onAppState((state) => {
      if (state === 'active' && last === 'background') load(NONE);
      last = state;
    });

    if (kinds.length) {
      photoLibrary.ask(kinds).then((allowed) => {
        isAllowed.current = allowed;
        load(NONE);
      }, console.warn);
    }

    return stop;
  }, [kinds, load]);

  return {
    photos,
    loadMore: () => {
      load(photos);
    },
  };
}
