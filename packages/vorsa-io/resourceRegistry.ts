export interface RequestConfig {
  /** A URL template, such as `https://cms.example/authors/{id}{?query*}`. */
  readonly endpoint?: string;
  readonly method?: string;
  readonly headers?: Readonly<Record<string, string>>;
  /** Plain JSON is kept as it is; anything else is read as a JSON:API document. */
  readonly resourceType?: 'json' | 'JSON' | 'JSON:API';
  /** Sent instead of the item. */
  readonly body?: unknown;
}

/** How a type of resource is requested. */
export interface ResourceConfig {
  readonly schema: string;
  readonly request?: RequestConfig;
  /** Overrides parts of `request` when an item is created or updated. */
  readonly actions?: Readonly<
    Partial<Record<'create' | 'update', { readonly request?: RequestConfig }>>
  >;
}

export type Operation = 'load' | 'create' | 'update';

const METHODS: Readonly<Record<Operation, string>> = {
  load: 'GET',
  create: 'POST',
  update: 'PATCH',
};

const configs = new Map<string, ResourceConfig>();
let fallback: ((schema: string) => ResourceConfig) | undefined;

const partsOf = (config: ResourceConfig | undefined, operation: Operation) => [
  config?.request,
  operation === 'load' ? undefined : config?.actions?.[operation]?.request,
];

const merge = (under: RequestConfig, over: RequestConfig = {}): RequestConfig => ({
  ...under,
  ...Object.fromEntries(Object.entries(over).filter(([, value]) => value !== undefined)),
  headers: { ...under.headers, ...over.headers },
});

export const resourceRegistry = {
  /** Registers a type, or a function for all types that are not registered themselves. */
  registerResource(config: ResourceConfig | ((schema: string) => ResourceConfig)): void {
    if (typeof config === 'function') fallback = config;
    else configs.set(config.schema, config);
  },

  /** Returns the request for an operation. What the caller gives overrides what is registered. */
  getRequest(
    given: string | ResourceConfig,
    operation: Operation,
  ): RequestConfig & { schema: string; method: string } {
    const own = typeof given === 'string' ? { schema: given } : given;
    const registered = configs.get(own.schema) ?? fallback?.(own.schema);
    const [usual, special] = partsOf(registered, operation);
    // The method is that of loading, and must not be used to create or update an item.
    const first = operation === 'load' ? usual : { ...usual, method: undefined };
    const { method = METHODS[operation], ...request } = [
      first,
      special,
      ...partsOf(own, operation),
    ].reduce<RequestConfig>(merge, {});

    return { ...request, schema: own.schema, method };
  },
};
