import type { IncomingMessage, ServerResponse } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { getResponse } from 'msw';
import { urlOf, isSampleHost, type Service } from '../hosts';
import { handlers } from '../services';

/** Any page may ask, and read what only some would get to see. */
const FOR_OTHER_ORIGINS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
  'Access-Control-Allow-Headers': 'Authorization, Content-Type, Range, X-Link-Authorization',
  'Access-Control-Expose-Headers': '*',
};

/** A page of the sample may do nothing in the name of the server that it comes from. */
const FOR_PAGES = { 'Content-Security-Policy': 'sandbox allow-scripts allow-forms allow-popups' };

/** What is loaded by others than the app: an image, a player, a web view. */
const LOADED: readonly Service[] = ['assets', 'media', 'www'];

const isText = (type: string): boolean => /json|^text\//i.test(type);
const isPage = (type: string): boolean => /html/i.test(type);

/** Up to the path of a link that names no host. */
const LINK_ON_SITE = /((?:href|src)=")\//g;

/** Where this server answers for `https://cms.nuvelle.example`: at `/cms.nuvelle.example`. */
function addressesAt(server: string, named: readonly Service[]) {
  const pairs = named.map((service) => {
    const address = urlOf(service);
    return [address, address.replace('https://', `http://${server}/`)] as const;
  });

  return {
    /** In an answer. What stands in the middle of a sentence is to be read, not loaded. */
    toServer: (text: string) =>
      pairs.reduce(
        (all, [address, here]) => all.replaceAll(new RegExp(`(?<=^|["'])${address}`, 'g'), here),
        text,
      ),
    /** In a question, which may give back what an answer has named. */
    toService: (text: string) =>
      pairs.reduce((all, [address, here]) => all.replaceAll(here, address), text),
  };
}

type Addresses = ReturnType<typeof addressesAt>;

async function readQuestion(
  request: IncomingMessage,
  host: string,
  path: string,
  { toService }: Addresses,
): Promise<Request> {
  const { method = 'GET', headers } = request;
  const body = await buffer(request);
  const hasText = isText(headers['content-type'] ?? '');

  return new Request(`https://${host}${path}`, {
    method,
    headers: Object.entries(headers).map(([name, value]): [string, string] => [
      name,
      String(value),
    ]),
    ...(body.length && { body: hasText ? toService(body.toString()) : new Uint8Array(body) }),
  });
}

async function readBody(answer: Response, host: string, { toServer }: Addresses): Promise<Buffer> {
  const type = answer.headers.get('content-type') ?? '';
  if (!isText(type)) return Buffer.from(await answer.arrayBuffer());

  const text = toServer(await answer.text());
  return Buffer.from(isPage(type) ? text.replace(LINK_ON_SITE, `$1/${host}/`) : text);
}

async function send(
  answer: Response,
  host: string,
  response: ServerResponse,
  addresses: Addresses,
): Promise<void> {
  // What can't be reached doesn't answer.
  if (answer.type === 'error') return void response.destroy();

  const { headers, status } = answer;
  const body = await readBody(answer, host, addresses);
  const location = headers.get('location');

  response.setHeaders(headers);
  response.setHeaders(new Headers(FOR_OTHER_ORIGINS));
  // Else a browser may take something else for a page, and run its scripts.
  response.setHeader('X-Content-Type-Options', 'nosniff');
  if (isPage(headers.get('content-type') ?? '')) response.setHeaders(new Headers(FOR_PAGES));
  if (location) response.setHeader('Location', addresses.toServer(location));
  response.writeHead(status, { 'Content-Length': body.length }).end(body);
}

async function answerFor(
  host: string,
  path: string,
  request: IncomingMessage,
  response: ServerResponse,
  named: readonly Service[],
): Promise<void> {
  const addresses = addressesAt(request.headers.host ?? 'localhost', named);
  const question = await readQuestion(request, host, path, addresses);
  const found = await getResponse(handlers, question);
  if (found) return send(found, host, response, addresses);

  response
    .writeHead(404, FOR_OTHER_ORIGINS)
    .end(`The sample services have no answer to ${question.method} ${question.url}\n`);
}

/**
 * Answers over HTTP for the sample services. The host that is meant stands first in the path:
 * `/cms.nuvelle.example/v1/…`. What asks for another one is handed on.
 *
 * Its answers name the services in `named` at this server. The app has to see the true addresses of
 * those that it asks itself: they get its token.
 */
export async function answer(
  request: IncomingMessage,
  response: ServerResponse,
  handOn: () => void,
  named: readonly Service[] = LOADED,
): Promise<void> {
  const [, host = '', path = '/'] = /^\/([\w.-]+)(\/.*)?$/.exec(request.url ?? '') ?? [];
  if (!isSampleHost(host)) return handOn();
  if (request.method === 'OPTIONS') return void response.writeHead(204, FOR_OTHER_ORIGINS).end();

  try {
    await answerFor(host, path, request, response, named);
  } catch (error) {
    // Whatever somebody asks, the next one gets an answer.
    console.error(`${request.method} ${request.url}`, error);
    response.writeHead(500, FOR_OTHER_ORIGINS).end();
  }
}
