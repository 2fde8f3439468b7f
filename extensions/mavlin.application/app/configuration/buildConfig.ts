/**
 * What the build writes into the app. Expo puts in the values of the environment; `.env.example`
 * lists them.
 */
export interface BuildConfig {
  readonly appId: number;
  /** Every service of the platform has a host below it. */
  readonly serviceDomain: string;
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
const serviceDomain = process.env.EXPO_PUBLIC_SERVICE_DOMAIN || 'nuvelle.example';

export const buildConfig: BuildConfig = {
  appId: Number(process.env.EXPO_PUBLIC_APP_ID || 0),
  serviceDomain,
  serverApiEndpoint: `apps.${serviceDomain}`,
  authorization: process.env.EXPO_PUBLIC_APP_TOKEN ?? '',
  production: process.env.EXPO_PUBLIC_PRODUCTION !== 'false',
  release: process.env.EXPO_PUBLIC_RELEASE === 'true',
  imageResizeService: process.env.EXPO_PUBLIC_IMAGE_RESIZE_SERVICE ?? '',
  mapTiles: {
    address: process.env.EXPO_PUBLIC_MAP_TILES ?? 'https://tile.openstreetmap.org/{z}/{x}/{y}.png',
    credit: process.env.EXPO_PUBLIC_MAP_CREDIT ?? '© OpenStreetMap',
  },
};
