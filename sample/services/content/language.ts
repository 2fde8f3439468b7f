/** The app's configuration gives each language a channel. Any other channel is English. */
export async function languageOfChannel(channel: string | null): Promise<string> {
  const { configuration } = await import('../../../app/configuration');
  const i18n = configuration.included.find(({ id }) => id === 'mavlin.i18n')?.attributes?.[
    'settings'
  ] as { channels?: Record<string, number> } | undefined;

  return Object.entries(i18n?.channels ?? {}).find(([, id]) => String(id) === channel)?.[0] ?? 'en';
}

/** The language of the channel that a request for content names. */
export const contentLanguageOf = ({ url }: Request): Promise<string> =>
  languageOfChannel(new URL(url).searchParams.get('filter[channels]'));

/**
 * The language of a request without a channel: the `language` in its URL, as in the links of a
 * page, or else `Accept-Language`.
 */
export const languageOf = ({ url, headers }: Request): string =>
  new URL(url).searchParams.get('language') ??
  /^[a-z]+/.exec(headers.get('accept-language') ?? '')?.[0] ??
  'en';
