import {
  CREATE_ERROR,
  CREATE_REQUEST,
  CREATE_SUCCESS,
  LOAD_ERROR,
  LOAD_REQUEST,
  LOAD_SUCCESS,
  RESOLVED_ENDPOINT,
  UPDATE_ERROR,
  UPDATE_REQUEST,
  UPDATE_SUCCESS,
  type RequestOptions,
  type RequestParams,
} from './actions';
import { expandEndpoint } from './expandEndpoint';
import { nextOrder } from './order';
import { createRequest, type RequestAction } from './requestAction';
import { resourceRegistry, type Operation, type ResourceConfig } from './resourceRegistry';

const TYPES = {
  load: [LOAD_REQUEST, LOAD_SUCCESS, LOAD_ERROR],
  create: [CREATE_REQUEST, CREATE_SUCCESS, CREATE_ERROR],
  update: [UPDATE_REQUEST, UPDATE_SUCCESS, UPDATE_ERROR],
} as const;

export type Entry = Readonly<Record<string, unknown>>;

interface Details {
  tag?: string;
  params?: RequestParams;
  options?: RequestOptions;
  /** The item that is created or changed. */
  item?: Entry | readonly Entry[] | null;
}

/** Creates the request action for an operation on a type of resource. */
export function describeRequest<Result>(
  operation: Operation,
  given: string | ResourceConfig,
  { tag = '', params = {}, options = {}, item }: Details,
): RequestAction<Result> {
  const {
    schema,
    endpoint = '',
    method,
    headers = {},
    resourceType,
    body: givenBody,
  } = resourceRegistry.getRequest(given, operation);
  if (!endpoint) {
    console.error(`"${schema}" has no endpoint: neither the request nor an extension gives one.`);
  }

  const isPlain = resourceType?.toLowerCase() === 'json';
  const itemBody = isPlain || item === undefined ? item : toDocument(item, schema);
  const body = givenBody === undefined ? itemBody : givenBody;
  const mediaType = isPlain ? 'application/json' : 'application/vnd.api+json';
  const meta = { schema, tag, params, options, order: nextOrder(), ...(isPlain && { isPlain }) };
  const [requested, succeeded, failed] = TYPES[operation];

  return createRequest(
    {
      endpoint: options[RESOLVED_ENDPOINT] ? endpoint : expandEndpoint(endpoint, params),
      method,
      headers: withDefaults(headers, {
        Accept: mediaType,
        ...(body !== undefined && { 'Content-Type': mediaType }),
      }),
      ...(body !== undefined && { body }),
    },
    [
      { type: requested, meta, ...(operation === 'update' && { payload: body }) },
      { type: succeeded, meta },
      { type: failed, meta },
    ],
  );
}

/** Adds default headers. Upper and lower case make no difference in their names. */
function withDefaults(
  headers: Readonly<Record<string, string>>,
  defaults: Readonly<Record<string, string>>,
): Record<string, string> {
  const given = Object.keys(headers).map((name) => name.toLowerCase());
  return {
    ...Object.fromEntries(
      Object.entries(defaults).filter(([name]) => !given.includes(name.toLowerCase())),
    ),
    ...headers,
  };
}

const toDocument = (item: Entry | readonly Entry[] | null, schema: string) => ({
  data: Array.isArray(item)
    ? item.map((one: Entry) => toResource(one, schema))
    : item && toResource(item as Entry, schema),
});

/** An item without `attributes` is taken for the attributes themselves. */
const toResource = (item: Entry, schema: string): Entry =>
  'attributes' in item
    ? item
    : { type: item['type'] ?? schema, ...('id' in item && { id: item['id'] }), attributes: item };
