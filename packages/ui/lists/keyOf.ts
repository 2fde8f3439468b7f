/** Tells an item of a list from the others: by its `id`, else by its place. */
export const keyOf = (item: unknown, index: number): string =>
  String((item as { id?: unknown } | null)?.id ?? index);
