/** The React key of a list's item: its `id`, or its index if it has none. */
export const keyOf = (item: unknown, index: number): string =>
  String((item as { id?: unknown } | null)?.id ?? index);
