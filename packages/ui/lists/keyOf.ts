/** Tells an item of a list from the others: by its `id`, else by its place. */
export const keyOf = (item: unknown, place: number): string =>
  String((item as { id?: unknown } | null)?.id ?? place);
