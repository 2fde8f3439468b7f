import { serviceAddress, serviceHost } from './services';

/**
 * What the build writes into the app. Expo puts in the values of the environment; `.env.example`
 * lists them.
 */
export interface BuildConfig {
  readonly appId: number;
  /** Host of the platform's app service. */
  readonly serverApiEndpoint: string;
  /** The token with which the app names itself to that service. */
  readonly authorization: string;
  /**
   * Push registration, analytics forwarding and live update are on; the preview's deep link is off.
   */
  readonly production: boolean;
  /** The configuration is built in instead of fetched, and the app holds no sample services. */
  readonly release: boolean;
  /**
   * A service that hands out pictures in the size in which they are drawn. Without it they load
   * from their own address.
   */
  readonly imageResizeService: string;
  /**
   * Who draws the maps in the browser: the addresses of the pictures, and whom they want named. A
   * phone has maps of its own.
   */
  readonly mapTiles: { readonly address: string; readonly credit: string };
}

// Each name is written out: only `process.env.EXPO_PUBLIC_…` as a whole is replaced by its value.
export const buildConfig: BuildConfig = {
  appId: Number(process.env.EXPO_PUBLIC_APP_ID ?? 100200),
  serverApiEndpoint: serviceHost('apps'),
  authorization: process.env.EXPO_PUBLIC_APP_TOKEN ?? '',
  production: process.env.EXPO_PUBLIC_PRODUCTION !== 'false',
  release: process.env.EXPO_PUBLIC_RELEASE === 'true',
  imageResizeService: process.env.EXPO_PUBLIC_IMAGE_RESIZE_SERVICE ?? '',
  mapTiles: {
    address: process.env.EXPO_PUBLIC_MAP_TILES ?? 'https://tile.openstreetmap.org/{z}/{x}/{y}.png',
    credit: process.env.EXPO_PUBLIC_MAP_CREDIT ?? '© OpenStreetMap',
  },
};

/**
 * Services of the members' wall that not every platform has; the sample has them. Without one the
 * wall does without what it is for.
 */
const ownService = (path: string): string =>
  buildConfig.release ? '' : `${serviceAddress('cloud')}/mavlin.social/v1/${path}`;

export const wallServices = {
  reportAddress: process.env.EXPO_PUBLIC_REPORT_SERVICE || ownService('reports'),
  assetStoreHost: process.env.EXPO_PUBLIC_ASSET_STORE_HOST ?? '',
  linkPreviewAddress: process.env.EXPO_PUBLIC_LINK_PREVIEW_SERVICE || ownService('link-previews'),
};

/** The sample asks for no real one, also where a copy of `.env.example` leaves it empty. */
const sampleKey = buildConfig.release ? '' : 'sample';

/** Keys of outside services; a feature whose key is missing says so itself, or is not offered. */
export const apiKeys = {
  giphyAndroid: process.env.EXPO_PUBLIC_GIPHY_ANDROID_KEY || sampleKey,
  giphyIos: process.env.EXPO_PUBLIC_GIPHY_IOS_KEY || sampleKey,
  googlePlaces: process.env.EXPO_PUBLIC_GOOGLE_PLACES_KEY ?? '',
  youtube: process.env.EXPO_PUBLIC_YOUTUBE_KEY ?? '',
};
