export interface RequestConfig {
  /** An address with {name} parts and a {?query*} part, filled from the parameters of a request. */
  readonly endpoint?: string;
  readonly method?: string;
  readonly headers?: Readonly<Record<string, string>>;
  /** Plain JSON is kept as it comes; anything else is a JSON:API document. */
  readonly resourceType?: 'json' | 'JSON' | 'JSON:API';
  /** Sent as it is, in place of the item. */
  readonly body?: unknown;
}

/** How a type of resource is reached. */
export interface ResourceConfig {
  readonly schema: string;
  readonly request?: RequestConfig;
  readonly actions?: Readonly<Partial<Record<'create' | 'update', { readonly request?: RequestConfig }>>>;
}

export type Operation = 'load' | 'create' | 'update';
const METHODS: Readonly<Record<Operation, string>> = { load: 'GET', create: 'POST', update: 'PATCH' };

const configs = new Map<string, ResourceConfig>();
let fallback: ((schema: string) => ResourceConfig) | undefined;

const merge = (under: RequestConfig = {}, over: RequestConfig = {}): RequestConfig => ({
  ...under,
  ...Object.fromEntries(Object.entries(over).filter(([, value]) => value !== undefined)),
  headers: { ...under.headers, ...over.headers },
});

export const resourceRegistry = {
  /** A function answers for every type that is not registered by its name. */
  registerResource(config: ResourceConfig | ((schema: string) => ResourceConfig)): void {
    if (typeof config === 'function') fallback = config;
    else configs.set(config.schema, config);
  },

  /** The request of one operation: what a caller gives wins over what is registered. */
  getRequest(given: string | ResourceConfig, operation: Operation): RequestConfig & { schema: string; method: string } {
    const own = typeof given === 'string' ? { schema: given } : given;
    const { schema } = own;
    const registered = configs.get(schema) ?? fallback?.(schema);
    const requestOf = (config: ResourceConfig | undefined) =>
      merge(config?.request, operation === 'load' ? undefined : config?.actions?.[operation]?.request);
    // A load's method says nothing about how an item is created or changed.
    const usual: RequestConfig = operation === 'load' ? requestOf(registered) : { ...requestOf(registered), method: registered?.actions?.[operation as 'create']?.request?.method };
    const request = merge(usual, requestOf(own));
    return { ...request, schema, method: request.method ?? METHODS[operation] };
  },
};
