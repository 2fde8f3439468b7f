import type { ComponentType } from 'react';
import { connectStyle } from '@mavlin/theme';
import { currentLocation, MapListScreen, type CmsListScreenProps } from 'mavlin.cms';
import { FavoritesListScreen, type FavoritesListScreenProps } from 'mavlin.favorites';
import { connect } from 'react-redux';
import { ext } from '../ext';
import { getAllPlaces, PLACES_SCHEMA, type Place } from '../state';
import { FavoritesList, FavoritesListWithIcons } from './FavoritesList';
import { MediumPlaceDetails, PlaceDetails } from './PlaceDetails';
import { PlacesGridScreen, PlacesList, PlacesListWithIcons } from './PlacesList';
import { SinglePlaceMap } from './SinglePlaceMap';

const connectList = connect(
  MapListScreen.createMapStateToProps<Place>(getAllPlaces),
  MapListScreen.createMapDispatchToProps(),
);

const list = (styleName: string, screen: ComponentType<CmsListScreenProps<Place>>) =>
  connectList(connectStyle(ext(styleName))(currentLocation(screen)));

const connectFavorites = connect(
  FavoritesListScreen.createMapStateToProps<Place>(PLACES_SCHEMA),
  FavoritesListScreen.createMapDispatchToProps(),
);

const favorites = (styleName: string, screen: ComponentType<FavoritesListScreenProps<Place>>) =>
  connectFavorites(connectStyle(ext(styleName))(screen));

export const screens = {
  PlacesListScreen: list('PlacesList', PlacesList),
  PlacesListWithIcons: list('PlacesListWithIcons', PlacesListWithIcons),
  PlacesGridScreen: list('PlacesGridScreen', PlacesGridScreen),
  FavoritesList: favorites('FavoritesList', FavoritesList),
  FavoritesListWithIcons: favorites('FavoritesListWithIcons', FavoritesListWithIcons),
  PlaceDetails,
  SolidNavbarPlaceDetails: PlaceDetails,
  MediumPlaceDetails,
  SolidNavbarMediumPlaceDetails: MediumPlaceDetails,
  SinglePlaceMap,
};
