/** Each language has a channel of its own; the app's configuration says which. Else it is English. */
export async function languageOfChannel(channel: string | null): Promise<string> {
  const { configuration } = await import('../../../app/configuration');
  const i18n = configuration.included.find(({ id }) => id === 'mavlin.i18n')?.attributes?.[
    'settings'
  ] as { channels?: Record<string, number> } | undefined;

  return Object.entries(i18n?.channels ?? {}).find(([, id]) => String(id) === channel)?.[0] ?? 'en';
}

/** Content comes in the channel that is asked for, whoever asks. */
export const contentLanguageOf = ({ url }: Request): Promise<string> =>
  languageOfChannel(new URL(url).searchParams.get('filter[channels]'));

/**
 * What has no channels comes in the language of whoever asks. The links of a page name it in their
 * address.
 */
export const languageOf = ({ url, headers }: Request): string =>
  new URL(url).searchParams.get('language') ??
  /^[a-z]+/.exec(headers.get('accept-language') ?? '')?.[0] ??
  'en';
