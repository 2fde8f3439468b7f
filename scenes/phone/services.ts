import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Answer, Question } from './host';

/** What tools/phoneBuild/sampleServices.mjs compiles. */
export interface Services {
  handlers: readonly object[];
  getResponse(handlers: readonly object[], request: Request): Promise<Response | undefined>;
  behave: NonNullable<Window['sample']>['behave'];
  behaveAs(text: string): void;
  forgetAll(): Promise<void>;
}

/** They look for their files beside the page, and there is none. */
function provideFiles(): void {
  const { fetch } = globalThis;

  globalThis.fetch = async (address, options) => {
    const isOwn = typeof address === 'string' && address.startsWith('/sample/');
    if (!isOwn) return fetch(address, options);
    return new Response(await readFile(address.replace('/sample/', 'sample/content/')));
  };
}

export async function loadServices(folder: string): Promise<Services> {
  provideFiles();
  // What lies below such a folder the test runner leaves as it is.
  const file = join(folder, 'node_modules/services/index.mjs');
  return (await import(pathToFileURL(file).href)) as Services;
}

/** Answers as the service would over a network. */
export async function ask(services: Services, question: Question): Promise<Answer> {
  const { address, method, headers, body } = question;
  const request = new Request(address, {
    method,
    headers: headers.map(([name, value]): [string, string] => [name, value]),
    body: body && Buffer.from(body),
  });
  const response = await services.getResponse(services.handlers, request);
  if (!response) throw new Error(`The sample services have no answer to ${method} ${address}`);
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
