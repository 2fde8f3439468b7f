import { getRouteParams, I18n, type AppState, type ScreenProps } from '@mavlin/core';
import { EmptyStateView, Screen } from '@mavlin/ui';
import { PhotoDetailsScreen } from 'mavlin.photos';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getPhotosFeed, remapAndFilterPhotos } from '../state';

/** The pictures of a feed over the whole screen, beginning with one of them. */
export function PhotoDetails({ navigation, route }: ScreenProps) {
  const { id, feedUrl } = getRouteParams<{ id: string; feedUrl: string }>({ route });
  const photos = remapAndFilterPhotos(useSelector((state: AppState) => getPhotosFeed(state, feedUrl))), photo = photos.find((one) => one.id === id);
  const gallery = useMemo(() => ({ name: route?.name ?? '', params: { photo, photos } }), [route?.name, photo, photos]);
  if (!photo) return <Screen styleName="paper"><EmptyStateView icon="error" message={I18n.t('mavlin.rss.itemNotFoundMessage')} /></Screen>;
  return <PhotoDetailsScreen navigation={navigation} route={gallery} />;
}
