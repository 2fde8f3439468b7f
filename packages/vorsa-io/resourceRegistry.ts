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
  /** What differs from `request` when an item is created or changed. */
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
  /** A function answers for every type that is not registered by its name. */
  registerResource(config: ResourceConfig | ((schema: string) => ResourceConfig)): void {
    if (typeof config === 'function') fallback = config;
    else configs.set(config.schema, config);
  },

  /** The request of one operation: what a caller gives wins over what is registered. */
  getRequest(
    given: string | ResourceConfig,
    operation: Operation,
  ): RequestConfig & { schema: string; method: string } {
    const own = typeof given === 'string' ? { schema: given } : given;
    const registered = configs.get(own.schema) ?? fallback?.(own.schema);
    const [usual, special] = partsOf(registered, operation);
    // The method by which a type is loaded says nothing about how an item is created or changed.
    const first = operation === 'load' ? usual : { ...usual, method: undefined };
    const { method = METHODS[operation], ...request } = [
      first,
      special,
      ...partsOf(own, operation),
    ].reduce<RequestConfig>(merge, {});

    return { ...request, schema: own.schema, method };
  },
};
