/** How a layout reads a value from an item: a path such as "image.url", or a function. */
export type Resolver<T, Value = string> = string | ((item: T) => Value | null | undefined);

/** Reads a value from an item. Returns the default if the item has none. */
export function resolveProp<T, Value = string>(
  item: T,
  resolver: Resolver<T, Value> | undefined,
  defaultValue: Value,
): Value {
  if (!resolver) return defaultValue;
  const value = typeof resolver === 'function' ? resolver(item) : getAtPath(item, resolver);
  return (value as Value | null | undefined) ?? defaultValue;
}

const getAtPath = (item: unknown, path: string): unknown =>
  path
    .split('.')
    .reduce<unknown>(
      (value, part) => (value as Record<string, unknown> | null | undefined)?.[part],
      item,
    );
