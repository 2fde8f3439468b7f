/**
 * What a service gives as a name or a title, as a text. An import makes a number of "2026"; what
 * can't be read as a text is none.
 */
export const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
