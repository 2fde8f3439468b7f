import { buildConfig } from 'mavlin.application';
import { serviceAddress } from './services';

/**
 * Services of the members' wall that not every platform has; the sample has them. Without one the
 * wall does without what it is for.
 */
const ownService = (path: string): string =>
  buildConfig.release ? '' : `${serviceAddress('cloud')}/mavlin.social/v1/${path}`;

// Each name is written out: only `process.env.EXPO_PUBLIC_…` as a whole is replaced by its value.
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
