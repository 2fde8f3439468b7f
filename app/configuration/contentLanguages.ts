import { settings } from '@mavlin/settings';
import { languages } from 'mavlin.i18n';

/** Those that the app's own texts are written in, in the order in which they are offered. */
const WRITTEN = ['en', ...Object.keys(languages)];

/** "en:4566 sv:4565" as the languages of the content, each with its channel there. */
const listed: readonly [name: string, channel?: string][] = settings.languages
  .split(/[\s,]+/)
  .filter(Boolean)
  .map((language: string) => language.split(':'));

const names = listed.length ? listed.map(([name]) => name) : ['en'];
const channels = listed.flatMap(([name, channel]) => (channel ? [[name, Number(channel)]] : []));

export const contentLanguages = {
  /** For whoever speaks none of them. */
  locale: names[0],
  disabled: Object.fromEntries(WRITTEN.map((name) => [name, !names.includes(name)])),
  channels: Object.fromEntries(channels),
};
