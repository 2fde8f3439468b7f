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
 * The address with the user's own data in its placeholders, as in
 * "/members/{{id}}?name={{profile.nick}}". In the path a placeholder without a value goes with its
 * slash. An address without any is left as it is.
 */
export function parseUrl(url: string, user?: Fields): string {
  const query = url.indexOf('?');
  return url.replace(PLACEHOLDER, (_all, slash: string, key: string, index: number) => {
    const value = read(user, key);
    const text = encode(value);
    if (query >= 0 && index > query) return slash + text;
    // A name made of dots would lead to another folder.
    return value && !/^\.*$/.test(text) ? slash + text : '';
  });
}

/**
 * Whether the address leads to a PDF file: its path says so, or its query; the name of a host does
 * not.
 */
export const isPdf = (url: string): boolean =>
  /\.pdf/i.test(url.replace(/^[a-z]+:\/\/[^/?#]*/i, ''));

/** Phones let no app show a page that anybody on the way can change; their browsers do. */
export const isPlainHttp = (url: string): boolean => /^http:/i.test(url);
