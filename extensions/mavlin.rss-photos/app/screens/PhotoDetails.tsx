import { useState } from 'react';
import { getRouteParams, type AppState, type ScreenProps } from '@mavlin/core';
import { PhotoDetailsScreen } from 'mavlin.photos';
import { ItemGone, type RssItem } from 'mavlin.rss';
import { useStore } from 'react-redux';
import { getPhotosFeed, hasPicture, toPhoto } from '../state';

interface Params {
  id: string;
  /** What a list shows. A message names the feed. */
  items: readonly RssItem[];
  feedUrl: string;
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.rss-photos.PhotoDetails': Params;
    'mavlin.rss-photos.PhotosList': {};
  }
}

/** The pictures of a feed over the whole screen, beginning with one of them. */
export function PhotoDetails({ navigation, route }: ScreenProps) {
  const { getState } = useStore<AppState>();
  // The pictures stay as they are while somebody looks at them, also when the feed moves on.
  const [{ photo, photos }] = useState(() => {
    const { id, feedUrl, items } = getRouteParams<Params>({ route });
    const all = (items ?? getPhotosFeed(getState(), feedUrl)).filter(hasPicture).map(toPhoto);
    return { photo: all.find((one) => one.id === id), photos: all };
  });

  if (!photo) return <ItemGone />;

  return (
    <PhotoDetailsScreen
      navigation={navigation}
      route={{ name: route?.name ?? '', params: { photo, photos } }}
    />
  );
}
