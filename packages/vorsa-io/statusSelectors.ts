import { busyStatus, getStatus, validationStatus, type Value } from './status';

/** The transformation, for all its name. The type's name is `getStatus(value)?.schema`. */
export const getSchema = (value: Value) => getStatus(value)?.transformation;
export const getId = (value: Value) => getStatus(value)?.id;
export const getMeta = (value: Value) => getStatus(value)?.meta;
export const getModificationTime = (value: Value) => getStatus(value)?.modifiedTimestamp;

export const getCollectionLink = (list: Value, name: 'next' | 'prev') =>
  getStatus(list)?.links?.[name];

export const getCollectionParams = (list: Value) => getStatus(list)?.params;

export const isValid = (value: Value): boolean =>
  getStatus(value)?.validationStatus === validationStatus.VALID;

/** Whether the value has ever been loaded. */
export const isInitialized = (value: Value): boolean =>
  (getStatus(value)?.validationStatus ?? validationStatus.NONE) !== validationStatus.NONE;

export const isBusy = (value: Value): boolean => getStatus(value)?.busyStatus === busyStatus.BUSY;
export const isError = (value: Value): boolean => !!getStatus(value)?.error;

/** Whether a list has nothing to show, and nothing is on its way: it is empty, or has failed. */
export const isKnownEmpty = (list: readonly unknown[]): boolean =>
  !list.length && !isBusy(list) && (isInitialized(list) || isError(list));

export const hasNext = (value: Value): boolean => !!getCollectionLink(value, 'next');
export const hasPrev = (value: Value): boolean => !!getCollectionLink(value, 'prev');

export function isExpired(value: Value): boolean {
  const { expirationTime, modifiedTimestamp = 0 } = getStatus(value) ?? {};
  // A time that lies ahead counts as well: the phone's clock has been put back since.
  return !!expirationTime && Math.abs(Date.now() - modifiedTimestamp) > expirationTime * 1000;
}

/**
 * Whether the value should be loaded (again). After a failure only when the user asks for it:
 * `ignoreError`.
 */
export const shouldRefresh = (value: Value, ignoreError = false): boolean =>
  (!isValid(value) || isExpired(value)) && !isBusy(value) && (!isError(value) || ignoreError);

type Path = string | readonly string[];

const follow = (props: object, path: Path): Value =>
  (typeof path === 'string' ? path.split('.') : path).reduce<unknown>(
    (value, key) => (value as Record<string, unknown> | null | undefined)?.[key],
    props,
  ) as Value;

/** Whether the value at that path of a component's properties has changed and should be loaded. */
export function shouldLoad(
  props: object,
  previousProps: object | undefined,
  path: Path,
  ignoreError = false,
): boolean {
  if (!props || !path) throw new Error('Invalid shouldLoad call. Check provided arguments.');
  const value = follow(props, path);
  const isUnchanged = !!previousProps && value === follow(previousProps, path);
  if (value && isUnchanged) return false;

  return shouldRefresh(value, ignoreError);
}
