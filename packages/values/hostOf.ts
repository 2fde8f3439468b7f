/** The host of an http or https URL, with its port; undefined for any other value. */
export const hostOf = (url: unknown): string | undefined =>
  /^https?:\/\/([^/?#]+)/i.exec(String(url))?.[1];
