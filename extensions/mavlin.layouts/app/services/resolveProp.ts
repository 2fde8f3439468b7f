/**
 * How a layout takes a value from an item: the path to it, as in "image.url", or a function of the
 * item.
 */
export type Resolver<T, Value = string> = string | ((item: T) => Value | null | undefined);

/** The item's value, or the default when the resolver leads to none. */
export function resolveProp<T, Value = string>(
  item: T,
  resolver: Resolver<T, Value> | undefined,
  defaultValue: Value,
): Value {
  if (!resolver) return defaultValue;
  const value = typeof resolver === 'function' ? resolver(item) : follow(item, resolver);
  return (value as Value | null | undefined) ?? defaultValue;
}

const follow = (item: unknown, path: string): unknown =>
  path
    .split('.')
    .reduce<unknown>(
      (value, part) => (value as Record<string, unknown> | null | undefined)?.[part],
      item,
    );
