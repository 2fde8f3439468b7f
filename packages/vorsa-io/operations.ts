import { applyToAll } from '@mavlin/reducers';
import {
  ANY_TAG, APPEND_MODE, CHECK_EXPIRATION, CREATE_ERROR, CREATE_REQUEST, CREATE_SUCCESS, LOAD_ERROR, LOAD_REQUEST, LOAD_SUCCESS, REFERENCE_CLEAR,
  REFERENCE_STATUS, RESOLVED_ENDPOINT, UPDATE_ERROR, UPDATE_REQUEST, UPDATE_SUCCESS, type RequestOptions, type RequestParams, type VorsaAction,
} from './actions';
import { expandEndpoint } from './expandEndpoint';
import { REQUEST, type RequestAction } from './requestAction';
import { resourceRegistry, type Operation, type RequestConfig, type ResourceConfig } from './resourceRegistry';
import type { ResourceDocument } from './resources';
import { getStatus, isBusy } from './status';

const TYPES = {
  load: [LOAD_REQUEST, LOAD_SUCCESS, LOAD_ERROR],
  create: [CREATE_REQUEST, CREATE_SUCCESS, CREATE_ERROR],
  update: [UPDATE_REQUEST, UPDATE_SUCCESS, UPDATE_ERROR],
} as const;

let lastOrder = 0;

interface Details { tag?: string; params?: RequestParams; options?: RequestOptions; body?: unknown }

function request<Body>(operation: Operation, given: string | ResourceConfig, { tag = '', params = {}, options = {}, body }: Details): RequestAction<Body> {
  const { schema, endpoint = '', method, headers, resourceType } = resourceRegistry.getRequest(given, operation);
  if (!endpoint) console.error(`"${schema}" has no address: no extension has registered one.`);
  const isPlain = isJson(resourceType);
  const meta = { schema, tag, params, options, order: ++lastOrder, ...(isPlain && { isPlain }) };
  const [requested, succeeded, failed] = TYPES[operation];
  return {
    type: REQUEST,
    [REQUEST]: {
      endpoint: options[RESOLVED_ENDPOINT] ? endpoint : expandEndpoint(endpoint, params),
      method,
      headers: withMediaType(headers, isPlain ? 'application/json' : 'application/vnd.api+json', body),
      ...(body !== undefined && { body }),
    },
    types: [{ type: requested, meta, ...(operation === 'update' && { payload: body }) }, { type: succeeded, meta }, { type: failed, meta }],
  };
}

const isJson = (resourceType: RequestConfig['resourceType']): boolean => resourceType?.toLowerCase() === 'json';

function withMediaType(headers: RequestConfig['headers'] = {}, mediaType: string, body: unknown): Record<string, string> {
  const has = (name: string) => Object.keys(headers).some((given) => given.toLowerCase() === name);
  // The browser writes the type of a form itself, with the mark that separates its parts.
  const needsType = body !== undefined && !(typeof FormData !== 'undefined' && body instanceof FormData);
  return { ...(!has('accept') && { Accept: mediaType }), ...(needsType && !has('content-type') && { 'Content-Type': mediaType }), ...headers };
}

type Entry = Readonly<Record<string, unknown>>;

/** An item as JSON:API sends it; one without attributes is taken for a plain record of them. */
const toResource = (item: Entry, schema: string): Entry =>
  'attributes' in item ? item : { type: item['type'] ?? schema, ...('id' in item && { id: item['id'] }), attributes: item };

function bodyOf(given: string | ResourceConfig, operation: Operation, item: Entry | readonly Entry[] | null | undefined): unknown {
  const { body, schema, resourceType } = resourceRegistry.getRequest(given, operation);
  if (body !== undefined || item === undefined) return body;
  if (isJson(resourceType)) return item;
  return { data: item && (Array.isArray(item) ? item.map((one) => toResource(one, schema)) : toResource(item as Entry, schema)) };
}

/** Loads a list or an item of a type. The promise of its dispatch gives the success action, or rejects with the failure action. */
export const find = <Body = ResourceDocument>(given: string | ResourceConfig, tag = '', params: RequestParams = {}, options: RequestOptions = {}): RequestAction<Body> =>
  request('load', given, { tag, params, options, body: typeof given === 'string' ? undefined : given.request?.body });

/** Sends a new item, or `request.body` of the configuration as it stands. */
export const create = <Body = ResourceDocument>(
  given: string | ResourceConfig, item?: Entry | readonly Entry[] | null, params: RequestParams = {}, options: RequestOptions = {},
): RequestAction<Body> => request('create', given, { params, options, body: bodyOf(given, 'create', item) });

/** Sends a changed item. */
export const update = <Body = ResourceDocument>(given: string | ResourceConfig, item: Entry, params: RequestParams = {}, options: RequestOptions = {}): RequestAction<Body> =>
  request('update', given, { params: { id: item['id'], ...params }, options, body: bodyOf(given, 'update', item) });

/** Loads the next page of a list. Without one, or while the list is loading, nothing is sent. */
export function next<Body = ResourceDocument>(list: object, appendMode = true, config: Omit<RequestConfig, 'endpoint'> = {}): RequestAction<Body> {
  const { links, schema = '', tag, params } = getStatus(list) ?? {};
  if (!links?.next || isBusy(list)) return { type: REQUEST, [REQUEST]: null, types: TYPES.load };
  const options = { [RESOLVED_ENDPOINT]: true, ...(appendMode && { [APPEND_MODE]: true }) };
  return request('load', { schema, request: { ...config, endpoint: links.next } }, { tag, params, options, body: config.body });
}

/** Marks what is stored of a type as out of date: one list, or all of them. */
export function invalidate(schema: string, tag = ANY_TAG): VorsaAction {
  const action = { type: REFERENCE_STATUS, meta: { schema, tag }, payload: { validationStatus: 'invalid' } };
  return tag === ANY_TAG ? applyToAll(action) : action;
}

/** Empties a list. An answer still on its way will not fill it again. */
export const clear = (schema: string, tag = ''): VorsaAction => ({ type: REFERENCE_CLEAR, meta: { schema, tag, order: ++lastOrder } });

/** Marks every list whose time has passed as out of date. */
export const checkExpiration = (): VorsaAction => applyToAll({ type: CHECK_EXPIRATION });

/** For callers that don't wait: the failure of a request shows in the status of what it should have loaded. */
export function inBackground(promise: unknown): void {
  if (promise instanceof Promise) promise.catch(() => {});
}
