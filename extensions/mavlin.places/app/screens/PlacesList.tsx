import type { ReactNode } from 'react';
import { MapListScreen, type CmsListScreenProps } from 'mavlin.cms';
import { MapList } from '../components/MapList';
import {
  PlaceFullGridRowView,
  PlaceHalfGridRowView,
  PlaceIconView,
  PlacePhotoView,
} from '../components/placeViews';
import { PLACES_SCHEMA, type Place } from '../state';

/** The places of a shortcut's categories. */
export class PlacesList extends MapListScreen<Place> {
  constructor(props: CmsListScreenProps<Place>) {
    super(props);
    this.state = { ...this.state, schema: PLACES_SCHEMA };
  }

  override renderMap(places: readonly Place[]): ReactNode {
    return <MapList places={places} />;
  }

  override renderRow(place: Place): ReactNode {
    return <PlacePhotoView place={place} />;
  }
}

/** The same in rows with a small picture. */
export class PlacesListWithIcons extends PlacesList {
  override renderRow(place: Place): ReactNode {
    return <PlaceIconView place={place} />;
  }
}

const isWide = (_place: Place, position: number): boolean => position % 5 === 0;

/** The same in rows of one, two and two. */
export class PlacesGridScreen extends PlacesList {
  override getListProps() {
    // The first place is wide as it is.
    return { columns: 2, isWide, hasFeaturedItem: false };
  }

  override renderRow(place: Place, _section?: string, position?: string): ReactNode {
    return isWide(place, Number(position)) ? (
      <PlaceFullGridRowView place={place} />
    ) : (
      <PlaceHalfGridRowView place={place} />
    );
  }
}
