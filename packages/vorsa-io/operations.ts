import { APPEND_MODE, RESOLVED_ENDPOINT, type RequestOptions, type RequestParams } from './actions';
import { describeRequest, type Entry } from './describeRequest';
import { createRequest, type RequestAction, type SuccessAction } from './requestAction';
import type { RequestConfig, ResourceConfig } from './resourceRegistry';
import type { ResourceDocument } from './resources';
import { getStatus } from './status';
import { isBusy } from './statusSelectors';

type Request<Body> = RequestAction<SuccessAction<Body>>;

/**
 * Loads a list or an item of a type. The promise of its dispatch gives the success action, or
 * rejects with the failure action.
 */
export const find = <Body = ResourceDocument>(
  given: string | ResourceConfig,
  tag = '',
  params: RequestParams = {},
  options: RequestOptions = {},
): Request<Body> => describeRequest('load', given, { tag, params, options });

/** Sends a new item, a list of them, or the body that the configuration holds. */
export const create = <Body = ResourceDocument>(
  given: string | ResourceConfig,
  item?: Entry | readonly Entry[] | null,
  params: RequestParams = {},
  options: RequestOptions = {},
): Request<Body> => describeRequest('create', given, { item, params, options });

/** Sends a changed item. */
export const update = <Body = ResourceDocument>(
  given: string | ResourceConfig,
  item: Entry,
  params: RequestParams = {},
  options: RequestOptions = {},
): Request<Body> => describeRequest('update', given, { item, params, options });

/**
 * The same address, but nobody on the way can read along. A service behind a proxy may name the next
 * page of a list by `http:`; asked for so, the request would also go without the user's token.
 */
export const overHttps = (address: string): string => address.replace(/^http:/i, 'https:');

/**
 * Loads the next page of a list. Without one, or while the list is loading, nothing is sent and the
 * promise gives nothing.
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
 * For callers that don't wait. The failure of a request shows in the status of what it should have
 * loaded; whatever else goes wrong is told in the log.
 */
export function inBackground(promise: unknown): void {
  if (!(promise instanceof Promise)) return;

  promise.catch((reason: unknown) => {
    if (reason instanceof Error) console.warn('What nobody waits for has failed.', reason);
  });
}
