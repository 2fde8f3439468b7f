import { isRecord, ownValue } from '@mavlin/values';

type Fields = Readonly<Record<string, unknown>>;

// Editors and browsers may have escaped the braces.
const PLACEHOLDER = /(\/?)(?:\{\{|%7B%7B)([^{}]+?)(?:\}\}|%7D%7D)/gi;

const read = (user: Fields | undefined, path: string): unknown =>
  path
    .split('.')
    .reduce<unknown>((value, key) => (isRecord(value) ? ownValue(value, key) : undefined), user);

function encode(value: unknown): string {
  if (!['string', 'number', 'boolean'].includes(typeof value)) return '';
  try {
    return encodeURIComponent(String(value));
  } catch {
    return ''; // a name that was cut in the middle of an emoji
  }
}

/**
 * Replaces placeholders by the user's data, as in "/members/{{id}}?name={{profile.nick}}". In the
 * path, a placeholder without a value is removed together with its slash.
 */
export function parseUrl(url: string, user?: Fields): string {
  const query = url.indexOf('?');
  return url.replace(PLACEHOLDER, (_all, slash: string, key: string, index: number) => {
    const value = read(user, key);
    const text = encode(value);
    if (query >= 0 && index > query) return slash + text;
    // A value of dots, such as "..", would change the path.
    return value && !/^\.*$/.test(text) ? slash + text : '';
  });
}

/** Whether ".pdf" is in the URL's path or query. The host doesn't count. */
export const isPdf = (url: string): boolean =>
  /\.pdf/i.test(url.replace(/^[a-z]+:\/\/[^/?#]*/i, ''));

/** Phones don't let apps load unencrypted pages; only their browsers may. */
export const isPlainHttp = (url: string): boolean => /^http:/i.test(url);
