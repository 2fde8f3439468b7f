import { APPEND_MODE, RESOLVED_ENDPOINT, type RequestOptions, type RequestParams } from './actions';
import { describeRequest, type Entry } from './describeRequest';
import { createRequest, type RequestAction, type SuccessAction } from './requestAction';
import type { RequestConfig, ResourceConfig } from './resourceRegistry';
import type { ResourceDocument } from './resources';
import { getStatus } from './status';
import { isBusy } from './statusSelectors';

type Request<Body> = RequestAction<SuccessAction<Body>>;

/**
 * Loads a list or an item of a type. Its dispatch returns a promise, which resolves to the success
 * action or rejects with the failure action.
 */
export const find = <Body = ResourceDocument>(
  given: string | ResourceConfig,
  tag = '',
  params: RequestParams = {},
  options: RequestOptions = {},
): Request<Body> => describeRequest('load', given, { tag, params, options });

/** Creates an item or several. Without one, the body of the configuration is sent. */
export const create = <Body = ResourceDocument>(
  given: string | ResourceConfig,
  item?: Entry | readonly Entry[] | null,
  params: RequestParams = {},
  options: RequestOptions = {},
): Request<Body> => describeRequest('create', given, { item, params, options });

/** Updates an item. */
export const update = <Body = ResourceDocument>(
  given: string | ResourceConfig,
  item: Entry,
  params: RequestParams = {},
  options: RequestOptions = {},
): Request<Body> => describeRequest('update', given, { item, params, options });

/**
 * Changes a URL from http to https. A service behind a proxy may link to the next page of a list
 * with `http:`. Such a request could be read on its way, and would lack the user's token.
 */
export const overHttps = (url: string): string => url.replace(/^http:/i, 'https:');

/**
 * Loads the next page of a list. If there is none, or the list is loading already, nothing is sent
 * and the promise resolves to undefined.
 */
export function next<Body = ResourceDocument>(
  list: object,
  appendMode = true,
  config: Omit<RequestConfig, 'endpoint'> = {},
): RequestAction<SuccessAction<Body> | undefined> {
  const { links, schema = '', tag, params, options } = getStatus(list) ?? {};
  if (!links?.next || isBusy(list)) return createRequest(null, ['', '', '']);
  return describeRequest(
    'load',
    { schema, request: { ...config, endpoint: overHttps(links.next) } },
    {
      tag,
      params,
      options: { ...options, [RESOLVED_ENDPOINT]: true, [APPEND_MODE]: appendMode },
    },
  );
}

/**
 * Handles the rejection of a promise that nobody awaits. A failed request needs nothing more, since
 * the status of the list shows it. Any other error is logged.
 */
export function inBackground(promise: unknown): void {
  if (!(promise instanceof Promise)) return;

  promise.catch((reason: unknown) => {
    if (reason instanceof Error) console.warn('An operation in the background has failed.', reason);
  });
}
