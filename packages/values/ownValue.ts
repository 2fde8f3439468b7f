/**
 * The value of a record under a name that comes from outside. Unlike `record[name]` it returns
 * nothing inherited, such as "constructor".
 */
export const ownValue = <T>(
  record: Readonly<Record<string, T>> | null | undefined,
  name: string,
): T | undefined => (record && Object.hasOwn(record, name) ? record[name] : undefined);
