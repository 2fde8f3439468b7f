import type { ResourceDocument } from '@mavlin/vorsa-io';
import { withShortcuts, type Entry } from '../withShortcuts';

type Settings = Entry['settings'];

const list =
  (
    kind: 'events' | 'places',
    categoryId: string,
    slots: readonly [list: string, details: string],
  ) =>
  (
    title: string,
    [name, details]: readonly [string, string],
    settings: Settings,
    detailsSettings: Settings,
  ): Entry => ({
    title,
    canonicalName: `mavlin.${kind}.${slots[0]}`,
    screens: [
      { canonicalName: `mavlin.${kind}.${name}`, settings },
      {
        canonicalType: `mavlin.${kind}.${slots[1]}`,
        canonicalName: `mavlin.${kind}.${details}`,
        settings: detailsSettings,
      },
    ],
    settings: {
      parentCategory: { type: 'mavlin.core.categories', id: categoryId },
      favoritesSchemas: ['mavlin.places.places'],
    },
  });

const events = list('events', '3610600', ['EventsScreen', 'EventDetailsScreen']);
const places = list('places', '3610500', ['PlacesListScreen', 'PlaceDetails']);

/** Partner shops with the points over the picture, or without one. */
const shops = (title: string, details: string): Entry => ({
  title,
  canonicalName: 'mavlin.loyalty.PlacesListScreen',
  screens: [
    {},
    { canonicalType: 'mavlin.loyalty.PlaceDetails', canonicalName: `mavlin.loyalty.${details}` },
  ],
  settings: {
    parentCategory: { type: 'mavlin.core.categories', id: '3611200' },
    favoritesSchemas: ['mavlin.loyalty.places'],
  },
});

const deals = (title: string, name: string, details: string, settings: Settings = {}): Entry => ({
  title,
  canonicalName: 'mavlin.deals.DealsScreen',
  screens: [
    { canonicalName: `mavlin.deals.${name}`, settings },
    {
      canonicalType: 'mavlin.deals.LargeDealDetailsScreen',
      canonicalName: `mavlin.deals.${details}`,
    },
  ],
  settings: {
    parentCategory: { type: 'mavlin.core.categories', id: '3611000' },
    catalog: { type: 'mavlin.deal.catalogs', id: '410' },
    favoritesSchemas: ['mavlin.deals.deals'],
  },
});

const clear = { navigationBarStyle: 'clear' };
const solid = { navigationBarStyle: 'solid' };

/**
 * The app's own configuration with other shortcuts: events, places, partner shops and deals in
 * every form.
 */
export const createNearbyConfiguration = (): ResourceDocument =>
  withShortcuts({
    title: 'Near me',
    canonicalName: 'mavlin.navigation.List',
    screens: [{ settings: { showText: true } }],
    children: [
      events(
        'events, compact',
        ['CompactListEventsScreen', 'LargeEventDetailsScreen'],
        { listType: 'compact-list' },
        clear,
      ),
      events(
        'events, large',
        ['LargeListEventsScreen', 'SolidNavbarLargeEventDetailsScreen'],
        { listType: 'large-list', categoryPickerType: 'navBarDropdown' },
        solid,
      ),
      events(
        'events, tiles',
        ['TileListEventsScreen', 'SolidNavbarMediumEventDetailsScreen'],
        { listType: 'tile-list', hideMap: true },
        { ...solid, hideMap: true },
      ),
      events(
        'events, two columns',
        ['FixedGridEventsScreen', 'ClearNavbarMediumEventDetailsScreen'],
        { listType: 'fixed-grid', hasFeaturedItem: true },
        clear,
      ),
      places('places, with icons', ['PlacesListWithIcons', 'MediumPlaceDetails'], {}, clear),
      places(
        'places, one, two, two',
        ['PlacesGridScreen', 'SolidNavbarMediumPlaceDetails'],
        {},
        solid,
      ),
      { title: 'my places, with pictures', canonicalName: 'mavlin.places.FavoritesList' },
      shops('shops, points on the picture', 'LargeImageGaugeRewardsPlaceDetails'),
      shops('shops, without pictures', 'NoImageGaugeRewardsPlaceDetails'),
      { title: 'my shops', canonicalName: 'mavlin.loyalty.FavoritesListScreen' },
      deals('deals, cards', 'DealsScreen', 'DealDetailsScreen'),
      deals('deals, rows', 'FeaturedDealsListScreen', 'MediumDealDetailsScreen', {
        hasFeaturedItem: true,
        hideMap: true,
      }),
    ],
  });
