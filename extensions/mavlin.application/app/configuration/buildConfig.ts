/** What the build writes into the app. Expo puts in the values of the environment; `.env` lists them all. */
export interface BuildConfig {
  readonly appId: number;
  /** Host of the platform's app service. */
  readonly serverApiEndpoint: string;
  /** The token with which the app names itself to that service. */
  readonly authorization: string;
  /** Push registration, analytics forwarding and live update are on; the preview's deep link is off. */
  readonly production: boolean;
  /** The configuration is built in instead of fetched, and the app holds no sample services. */
  readonly release: boolean;
}

// Written out one by one: only a name that stands here as a whole is replaced by its value.
export const buildConfig: BuildConfig = {
  appId: Number(process.env.EXPO_PUBLIC_APP_ID ?? 100200),
  serverApiEndpoint: process.env.EXPO_PUBLIC_APP_SERVICE_HOST ?? 'apps.nuvelle.example',
  authorization: process.env.EXPO_PUBLIC_APP_TOKEN ?? '',
  production: process.env.EXPO_PUBLIC_PRODUCTION !== 'false',
  release: process.env.EXPO_PUBLIC_RELEASE === 'true',
};
