import { settings } from '@mavlin/settings';
import { languages } from 'mavlin.i18n';

/** The languages of the app's own texts, in the order in which they are offered. */
const APP_LANGUAGES = ['en', ...Object.keys(languages)];

/** The languages of the content, with their channels: the setting is such as "en:4566 sv:4565". */
const listed: readonly [name: string, channel?: string][] = settings.languages
  .split(/[\s,]+/)
  .filter(Boolean)
  .map((language: string) => language.split(':'));

const names = listed.length ? listed.map(([name]) => name) : ['en'];
const channels = listed.flatMap(([name, channel]) => (channel ? [[name, Number(channel)]] : []));

export const contentLanguages = {
  /** The default for devices in any other language. */
  locale: names[0],
  disabled: Object.fromEntries(APP_LANGUAGES.map((name) => [name, !names.includes(name)])),
  channels: Object.fromEntries(channels),
};
