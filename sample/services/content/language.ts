let language = 'en';

/**
 * Searches, related articles and web pages name no language: they come in the one whose content was
 * asked for last.
 */
export const getLanguage = (): string => language;

/** Each language has a channel of its own; the app's configuration says which. */
export async function setChannel(channel: string): Promise<void> {
  const { configuration } = await import('../../../app/configuration');
  const i18n = configuration.included.find(({ id }) => id === 'mavlin.i18n')?.attributes?.[
    'settings'
  ] as { channels?: Record<string, number> } | undefined;
  language =
    Object.entries(i18n?.channels ?? {}).find(([, id]) => String(id) === channel)?.[0] ?? 'en';
}
