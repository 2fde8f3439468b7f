import { hostOf } from '@mavlin/values';
import { getAppId } from 'mavlin.application';
import { mavlinApi as accounts } from 'mavlin.auth';

/** The version of the wall's service that this app speaks with. */
export const apiVersion = '59';

const withQuery = (url: string, query: string): string => url + (query && `?${query}`);

interface ServiceUrls {
  readonly cms?: string;
  readonly cloud?: string;
}

/**
 * The URLs of the services behind the wall. Save for the cloud only their hosts count: everything
 * travels over https.
 */
class MavlinApi {
  private urls: ServiceUrls = {};

  init(urls: ServiceUrls): void {
    this.urls = urls;
  }

  /** The service that keeps the statuses. */
  buildUrl = (path = '', query = ''): string =>
    withQuery(`https://${hostOf(this.urls.cms) ?? ''}${path}`, query);

  /** The one that takes what members write, like and wish. */
  buildCloudUrl = (path = '', query = ''): string =>
    withQuery(`${this.urls.cloud ?? ''}${path}`, query);

  /** The accounts. */
  buildAuthUrl = (path = '', query = ''): string => accounts.buildAuthUrl(path, query);
}

export const mavlinApi = new MavlinApi();

/** The query that the service of the statuses wants with each request. */
export const formatParams = (
  params: Readonly<Record<string, string | number | boolean>> = {},
): string =>
  [
    `nid=${getAppId()}`,
    `version=${apiVersion}`,
    ...Object.entries(params).map(([key, value]) => `${key}=${encodeURIComponent(value)}`),
  ].join('&');
