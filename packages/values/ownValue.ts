/**
 * What a record holds under a name that comes from outside. Every record also knows names such as
 * "constructor", which nobody has put there.
 */
export const ownValue = <T>(
  record: Readonly<Record<string, T>> | null | undefined,
  name: string,
): T | undefined => (record && Object.hasOwn(record, name) ? record[name] : undefined);
