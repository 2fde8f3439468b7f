import { useState } from 'react';
import { getRouteParams, type AppState, type ScreenProps } from '@mavlin/core';
import { PhotoDetailsScreen } from 'mavlin.photos';
import { ItemNotFound, type RssItem } from 'mavlin.rss';
import { useStore } from 'react-redux';
import { getPhotosFeed, hasImage, toPhoto } from '../state';

interface Params {
  id: string;
  /** The items of the list. A push message has only the `feedUrl`. */
  items: readonly RssItem[];
  feedUrl: string;
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.rss-photos.PhotoDetails': Params;
    'mavlin.rss-photos.PhotosList': {};
  }
}

/** A full-screen gallery with the images of a feed. */
export function PhotoDetails({ navigation, route }: ScreenProps) {
  const { getState } = useStore<AppState>();
  // Kept in the state, so that a reload of the feed doesn't change the open gallery.
  const [{ photo, photos }] = useState(() => {
    const { id, feedUrl, items } = getRouteParams<Params>({ route });
    const allPhotos = (items ?? getPhotosFeed(getState(), feedUrl)).filter(hasImage).map(toPhoto);
    return { photo: allPhotos.find((one) => one.id === id), photos: allPhotos };
  });

  if (!photo) return <ItemNotFound />;

  return (
    <PhotoDetailsScreen
      navigation={navigation}
      route={{ name: route?.name ?? '', params: { photo, photos } }}
    />
  );
}
