import { delay, http, HttpResponse, type HttpResponseResolver, type JsonBodyType } from 'msw';
import { urlOf, type Service } from './hosts';
import { behaviourOf } from './switches';

type Resolver = HttpResponseResolver<Record<string, string>>;

/** What a service is asked: the request, and the parts of its address that have a name. */
export type Question = Parameters<Resolver>[0];

/** Puts what the switches say between the app and a service's answer. */
const switched =
  (service: Service, resolver: Resolver): Resolver =>
  async (request) => {
    const behaviour = behaviourOf(service);
    if (behaviour === 'refusing') return HttpResponse.error();
    if (behaviour === 'failing') return refusal(500, 'sample_failing');
    if (behaviour === 'late') await delay(3000);
    const answer = await resolver(request);
    if (behaviour === 'losing' && request.request.method !== 'GET') return HttpResponse.error();
    return behaviour === 'empty' && answer instanceof Response ? withoutItems(answer) : answer;
  };

async function withoutItems(answer: Response): Promise<Response> {
  if (!answer.headers.get('content-type')?.includes('json')) return answer;
  const body = (await answer.clone().json()) as { data?: unknown; items?: unknown } | null;
  // Others than the platform's own services give a plain list, or one under another name.
  if (Array.isArray(body) || Array.isArray(body?.items)) {
    return HttpResponse.json(Array.isArray(body) ? [] : { items: [] });
  }

  return Array.isArray(body?.data) ? document([]) : answer;
}

/**
 * Where a service's answers are written down: `at('cms').get('/v1/apps/:appId/categories', ({
 * request }) => document([...]))`. Services of others have an `address` of their own, and behave as
 * the one that is named.
 */
export function at(service: Service, address = urlOf(service)) {
  const on =
    (method: 'get' | 'post' | 'put' | 'patch' | 'delete') => (path: string, resolver: Resolver) =>
      http[method](address + path, switched(service, resolver));
  return {
    get: on('get'),
    post: on('post'),
    put: on('put'),
    patch: on('patch'),
    delete: on('delete'),
  };
}

const headers = { 'Content-Type': 'application/vnd.api+json' };

/** A JSON:API answer. */
export const document = (data: JsonBodyType, rest: Record<string, JsonBodyType> = {}): Response =>
  HttpResponse.json({ data, ...rest }, { headers });

/** A JSON:API refusal. */
export const refusal = (status: number, code: string, title = code): Response =>
  HttpResponse.json({ errors: [{ status: String(status), code, title }] }, { status, headers });
