type Fields = Readonly<Record<string, unknown>>;

const PLACEHOLDER = /\{\{([^{}]+)\}\}/g;

const read = (user: Fields | undefined, path: string): unknown =>
  path.split('.').reduce<unknown>((value, key) => (value as Fields | null | undefined)?.[key], user);

const textOf = (value: unknown): string =>
  (['string', 'number', 'boolean'].includes(typeof value) && value ? encodeURIComponent(String(value)) : '');

/**
 * The address with the user's own data in its placeholders, as in "/members/{{id}}?name={{profile.nick}}". In the path a
 * placeholder without a value goes with its slash. An address without any is left as it is.
 */
export function parseUrl(url: string, user?: Fields): string {
  const address = url.replace(/%7B%7B/gi, '{{').replace(/%7D%7D/gi, '}}');
  const [path = '', ...query] = address.split('?');
  const filledPath = path.replace(/\/\{\{([^{}]+)\}\}/g, (_all, key: string) => {
    const value = textOf(read(user, key));
    return value && `/${value}`;
  });
  return [filledPath, ...query].join('?').replace(PLACEHOLDER, (_all, key: string) => textOf(read(user, key)));
}

/** Whether the address leads to a PDF file: its path says so, or its query; the name of a host does not. */
export const isPdf = (url: string): boolean => /\.pdf/i.test(url.replace(/^[a-z]+:\/\/[^/?#]*/i, ''));
