/** Builds the URLs of the accounts service. Each app has a realm of its own there. */
class MavlinApi {
  private authHost = '';
  private appId = '';

  /** Takes only the host of the configured URL: credentials are always sent over https. */
  init(serviceUrl: string, appId: string | number): void {
    this.authHost = /^[a-z]+:\/\/([^/?#]+)/i.exec(serviceUrl)?.[1] ?? '';
    this.appId = String(appId);
  }

  /** `path` may have placeholders such as {userId}, which the resource store fills in. */
  buildAuthUrl(path = '', query = ''): string {
    return `https://${this.authHost}/v1/realms/externalReference:${this.appId}/${path}${query && `?${query}`}`;
  }
}

export const mavlinApi = new MavlinApi();
