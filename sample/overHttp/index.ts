import type { IncomingMessage, ServerResponse } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { getResponse } from 'msw';
import { urlOf, isSampleHost, type Service } from '../hosts';
import { handlers } from '../services';

/** Pages of any origin may send requests and read all headers. */
const CORS_HEADERS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
  'Access-Control-Allow-Headers': 'Authorization, Content-Type, Range, X-Link-Authorization',
  'Access-Control-Expose-Headers': '*',
};

/** The sandbox keeps the scripts of the sample's pages out of this server's origin. */
const PAGE_HEADERS = {
  'Content-Security-Policy': 'sandbox allow-scripts allow-forms allow-popups',
};

/** Services that an image, a player or a web view loads from, and not the app's own code. */
const LOADED: readonly Service[] = ['assets', 'media', 'www'];

const isText = (type: string): boolean => /json|^text\//i.test(type);
const isPage = (type: string): boolean => /html/i.test(type);

/** The start of a link without a host, up to its path. */
const RELATIVE_LINK = /((?:href|src)=")\//g;

/**
 * Rewrites the URLs of those services: `https://cms.nuvelle.example` is `/cms.nuvelle.example`
 * here.
 */
function createRewriter(server: string, rewritten: readonly Service[]) {
  const pairs = rewritten.map((service) => {
    const url = urlOf(service);
    return [url, url.replace('https://', `http://${server}/`)] as const;
  });

  return {
    /** For responses. A URL in the middle of a sentence is text, and stays. */
    toServer: (text: string) =>
      pairs.reduce(
        (all, [url, localUrl]) =>
          all.replaceAll(new RegExp(`(?<=^|["'])${url.replace('https', 'https?')}`, 'g'), localUrl),
        text,
      ),
    /** For requests, which may send back a URL from a response. */
    toService: (text: string) =>
      pairs.reduce((all, [url, localUrl]) => all.replaceAll(localUrl, url), text),
  };
}

type Rewriter = ReturnType<typeof createRewriter>;

async function readRequest(
  incoming: IncomingMessage,
  host: string,
  path: string,
  { toService }: Rewriter,
): Promise<Request> {
  const { method = 'GET', headers } = incoming;
  const body = await buffer(incoming);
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

async function readBody(response: Response, host: string, { toServer }: Rewriter): Promise<Buffer> {
  const type = response.headers.get('content-type') ?? '';
  if (!isText(type)) return Buffer.from(await response.arrayBuffer());

  const text = toServer(await response.text());
  return Buffer.from(isPage(type) ? text.replace(RELATIVE_LINK, `$1/${host}/`) : text);
}

async function send(
  response: Response,
  host: string,
  outgoing: ServerResponse,
  rewriter: Rewriter,
): Promise<void> {
  // A service that can't be reached sends nothing at all.
  if (response.type === 'error') return void outgoing.destroy();

  const { headers, status } = response;
  const body = await readBody(response, host, rewriter);
  const location = headers.get('location');

  outgoing.setHeaders(headers);
  outgoing.setHeaders(new Headers(CORS_HEADERS));
  // Otherwise a browser may take another type for a page, and run its scripts.
  outgoing.setHeader('X-Content-Type-Options', 'nosniff');
  if (isPage(headers.get('content-type') ?? '')) outgoing.setHeaders(new Headers(PAGE_HEADERS));
  if (location) outgoing.setHeader('Location', rewriter.toServer(location));
  outgoing.writeHead(status, { 'Content-Length': body.length }).end(body);
}

async function respondFor(
  host: string,
  path: string,
  incoming: IncomingMessage,
  outgoing: ServerResponse,
  rewritten: readonly Service[],
): Promise<void> {
  const rewriter = createRewriter(incoming.headers.host ?? 'localhost', rewritten);
  const request = await readRequest(incoming, host, path, rewriter);
  const response = await getResponse(handlers, request);
  if (response) return send(response, host, outgoing, rewriter);

  outgoing
    .writeHead(404, CORS_HEADERS)
    .end(`The sample services have no response to ${request.method} ${request.url}\n`);
}

/**
 * Middleware that serves the sample services over HTTP. The host of the service is the first part
 * of the path: `/cms.nuvelle.example/v1/…`. Requests for other hosts go to `next`.
 *
 * Responses name the `rewritten` services by their URL at this server. The app has to see the true
 * URLs of those that it sends requests to: it sends its token only to them.
 */
export async function respond(
  incoming: IncomingMessage,
  outgoing: ServerResponse,
  next: () => void,
  rewritten: readonly Service[] = LOADED,
): Promise<void> {
  const [, host = '', path = '/'] = /^\/([\w.-]+)(\/.*)?$/.exec(incoming.url ?? '') ?? [];
  if (!isSampleHost(host)) return next();
  if (incoming.method === 'OPTIONS') return void outgoing.writeHead(204, CORS_HEADERS).end();

  try {
    await respondFor(host, path, incoming, outgoing, rewritten);
  } catch (error) {
    // One broken request must not end the server.
    console.error(`${incoming.method} ${incoming.url}`, error);
    outgoing.writeHead(500, CORS_HEADERS).end();
  }
}
