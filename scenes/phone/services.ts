import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { HttpRequest, HttpResponse } from './host';

/** The exports of the bundle that tools/support/sampleServices.mjs compiles. */
interface Compiled {
  handlers: readonly object[];
  getResponse(handlers: readonly object[], request: Request): Promise<Response | undefined>;
  findFilesIn(folder: string): void;
  behave: NonNullable<Window['sample']>['behave'];
  behaveAs(text: string): void;
  forgetAll(): Promise<void>;
}

export interface Services extends Pick<Compiled, 'behave' | 'behaveAs' | 'forgetAll'> {
  fetch(request: Request): Promise<Response>;
}

/** The sample services, inside this process. */
export async function loadServices(folder: string): Promise<Services> {
  // Playwright doesn't compile files below node_modules.
  const file = join(folder, 'node_modules/services/index.mjs');
  const services = (await import(pathToFileURL(file).href)) as Compiled;
  services.findFilesIn('sample/content');

  return {
    ...services,
    async fetch(request) {
      const response = await services.getResponse(services.handlers, request);
      if (response) return response;
      throw new Error(`The sample services have no response to ${request.method} ${request.url}`);
    },
  };
}

const notSupported = () => {
  throw new Error('Over the network the services behave as they always do.');
};

/** The sample services of another process, such as the server of the code. */
export const servicesOverNetwork: Services = {
  fetch: (request) => fetch(request),
  behave: (behaviour) => void (behaviour === 'normal' || notSupported()),
  behaveAs: notSupported,
  forgetAll: async () => {},
};

/** Sends a request of the phone to the services. */
export async function send(
  services: Services,
  { url, method, headers, body }: HttpRequest,
): Promise<HttpResponse> {
  const request = new Request(url, {
    method,
    headers: headers.map(([name, value]): [string, string] => [name, value]),
    body: body && Buffer.from(body),
  });
  const response = await services.fetch(request);
  if (response.type === 'error') throw new Error('The service can not be reached.');
  const bytes = new Uint8Array(await response.arrayBuffer());

  return {
    status: response.status,
    url,
    headers: [...response.headers],
    bytes,
    text: new TextDecoder().decode(bytes),
  };
}
