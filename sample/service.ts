import { delay, http, HttpResponse, type HttpResponseResolver, type JsonBodyType } from 'msw';
import { urlOf, type Service } from './hosts';
import { behaviourOf } from './switches';

type Resolver = HttpResponseResolver<Record<string, string>>;

/** What MSW gives a resolver: the request, and the named parameters of its path. */
export type ResolverInfo = Parameters<Resolver>[0];

/** Makes a service late, failing and so on, as the switches say. */
const switched =
  (service: Service, resolver: Resolver): Resolver =>
  async (info) => {
    const behaviour = behaviourOf(service);
    if (behaviour === 'refusing') return HttpResponse.error();
    if (behaviour === 'failing') return errorResponse(500, 'sample_failing');
    if (behaviour === 'late') await delay(3000);
    const response = await resolver(info);
    if (behaviour === 'losing' && info.request.method !== 'GET') return HttpResponse.error();
    return behaviour === 'empty' && response instanceof Response
      ? withoutItems(response)
      : response;
  };

async function withoutItems(response: Response): Promise<Response> {
  if (!response.headers.get('content-type')?.includes('json')) return response;
  const body = (await response.clone().json()) as { data?: unknown; items?: unknown } | null;
  // Services of other companies send a plain list, or one under another name.
  if (Array.isArray(body) || Array.isArray(body?.items)) {
    return HttpResponse.json(Array.isArray(body) ? [] : { items: [] });
  }

  return Array.isArray(body?.data) ? document([]) : response;
}

/**
 * Adds the handlers of a service: `at('cms').get('/v1/apps/:appId/categories', ({ request }) =>
 * document([...]))`. A service of another company has a `baseUrl` of its own; the switches of the
 * service that is named hold for it, too.
 */
export function at(service: Service, baseUrl = urlOf(service)) {
  const on =
    (method: 'get' | 'post' | 'put' | 'patch' | 'delete') => (path: string, resolver: Resolver) =>
      http[method](baseUrl + path, switched(service, resolver));
  return {
    get: on('get'),
    post: on('post'),
    put: on('put'),
    patch: on('patch'),
    delete: on('delete'),
  };
}

const headers = { 'Content-Type': 'application/vnd.api+json' };

/** A JSON:API response. */
export const document = (data: JsonBodyType, rest: Record<string, JsonBodyType> = {}): Response =>
  HttpResponse.json({ data, ...rest }, { headers });

/** A JSON:API error. */
export const errorResponse = (status: number, code: string, title = code): Response =>
  HttpResponse.json({ errors: [{ status: String(status), code, title }] }, { status, headers });
