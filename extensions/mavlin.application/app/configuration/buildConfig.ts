import { settings } from '@mavlin/settings';

/**
 * What the platform has to know before there is any configuration.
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
   * A service that hands out pictures in the size in which they are shown. Without it they load
   * from their own address.
   */
  readonly imageResizeService: string;
  /**
   * Who draws the maps in the browser: the addresses of the pictures, and whom they want named. A
   * phone has maps of its own.
   */
  readonly mapTiles: { readonly address: string; readonly credit: string };
}

export const buildConfig: BuildConfig = {
  appId: settings.appId,
  serviceDomain: settings.serviceDomain,
  serverApiEndpoint: `apps.${settings.serviceDomain}`,
  authorization: settings.appToken,
  production: settings.isProduction,
  release: settings.isRelease,
  imageResizeService: settings.imageResizeService,
  mapTiles: { address: settings.mapTiles, credit: settings.mapCredit },
};
