/**
 * A name or a title from a service, as a string. It may come as a number: an import turns "2026"
 * into one. Any other type becomes an empty string.
 */
export const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
