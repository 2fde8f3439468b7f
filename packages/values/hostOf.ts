/** The host of an http or https URL, with its port. Whatever else is given has none. */
export const hostOf = (url: unknown): string | undefined =>
  /^https?:\/\/([^/?#]+)/i.exec(String(url))?.[1];
