import { settings } from '@mavlin/settings';

/** The build settings that the app needs before it has a configuration. */
export interface BuildConfig {
  readonly appId: number;
  /** The domain whose subdomains are the services of the platform. */
  readonly serviceDomain: string;
  /** Host of the platform's app service. */
  readonly serverApiEndpoint: string;
  /** The app's token for that service. */
  readonly authorization: string;
  /** Turns on push registration, analytics and live updates, and the preview's deep link off. */
  readonly production: boolean;
  /** Whether the configuration is built in, and the sample services are left out. */
  readonly release: boolean;
  /**
   * The URL of a service that resizes pictures to the size in which they are shown. Without one
   * they load from their own URLs.
   */
  readonly imageResizeService: string;
  /**
   * The map tiles in the browser: their URL template, and the attribution that their provider
   * wants. Phones have maps of their own.
   */
  readonly mapTiles: { readonly url: string; readonly attribution: string };
}

export const buildConfig: BuildConfig = {
  appId: settings.appId,
  serviceDomain: settings.serviceDomain,
  serverApiEndpoint: `apps.${settings.serviceDomain}`,
  authorization: settings.appToken,
  production: settings.isProduction,
  release: settings.isRelease,
  imageResizeService: settings.imageResizeService,
  mapTiles: { url: settings.mapTiles, attribution: settings.mapCredit },
};
