import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Answer, Question } from './host';

/** What tools/support/sampleServices.mjs compiles. */
interface Compiled {
  handlers: readonly object[];
  getResponse(handlers: readonly object[], request: Request): Promise<Response | undefined>;
  findFilesIn(folder: string): void;
  behave: NonNullable<Window['sample']>['behave'];
  behaveAs(text: string): void;
  forgetAll(): Promise<void>;
}

export interface Services extends Pick<Compiled, 'behave' | 'behaveAs' | 'forgetAll'> {
  answer(request: Request): Promise<Response>;
}

/** The sample services, inside this process. */
export async function loadServices(folder: string): Promise<Services> {
  // What lies below such a folder the test runner leaves as it is.
  const file = join(folder, 'node_modules/services/index.mjs');
  const services = (await import(pathToFileURL(file).href)) as Compiled;
  services.findFilesIn('sample/content');

  return {
    ...services,
    async answer(request) {
      const response = await services.getResponse(services.handlers, request);
      if (response) return response;
      throw new Error(`The sample services have no answer to ${request.method} ${request.url}`);
    },
  };
}

const notThere = () => {
  throw new Error('Over the network the services behave as they always do.');
};

/** Those that somebody else runs. */
export const servicesOverNetwork: Services = {
  answer: (request) => fetch(request),
  behave: (behaviour) => void (behaviour === 'normal' || notThere()),
  behaveAs: notThere,
  forgetAll: async () => {},
};

/** Answers as the service would over a network. */
export async function ask(services: Services, question: Question): Promise<Answer> {
  const { address, method, headers, body } = question;
  const request = new Request(address, {
    method,
    headers: headers.map(([name, value]): [string, string] => [name, value]),
    body: body && Buffer.from(body),
  });
  const response = await services.answer(request);
  if (response.type === 'error') throw new Error('The service can not be reached.');
  const bytes = new Uint8Array(await response.arrayBuffer());

  return {
    status: response.status,
    address,
    headers: [...response.headers],
    bytes,
    text: new TextDecoder().decode(bytes),
  };
}
