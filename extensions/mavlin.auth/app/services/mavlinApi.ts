/** The addresses of the accounts service: each app has a realm of its own there. */
class MavlinApi {
  private authHost = '';
  private appId = '';

  /**
   * Of the configured address only the host counts: credentials travel over https or not at all.
   */
  init(serviceUrl: string, appId: string | number): void {
    this.authHost = /^[a-z]+:\/\/([^/?#]+)/i.exec(serviceUrl)?.[1] ?? '';
    this.appId = String(appId);
  }

  /** `path` may hold {name} parts, to be filled by the resource store. */
  buildAuthUrl(path = '', query = ''): string {
    return `https://${this.authHost}/v1/realms/externalReference:${this.appId}/${path}${query && `?${query}`}`;
  }
}

export const mavlinApi = new MavlinApi();
