import { mergeStyles, type Style } from '@mavlin/theme';
import { makeVariables } from '@mavlin/ui';
import type { Resource, ResourceDocument } from '@mavlin/vorsa-io';
import type { Settings } from 'mavlin.application';
import { palettes, type ThemeName } from 'mavlin.brisane-theme';
import { at, document } from '../service';
import { withSettings } from '../withSettings';

const parameters = new URLSearchParams(globalThis.location?.search);
const readSettings = (name: string) => JSON.parse(parameters.get(name) ?? '{}') as Settings;

/**
 * One screen alone: ?screen=mavlin.camera.QRCodeScannerScreen, rendered as
 * &look={"listType":"tile-list"} says.
 */
const showOnly = async (canonicalName: string): Promise<ResourceDocument> =>
  (await import('../withShortcuts')).withShortcuts({
    title: 'One screen',
    canonicalName: 'mavlin.navigation.None',
    children: [
      {
        title: 'It',
        canonicalName,
        settings: readSettings('settings'),
        screens: [{ settings: readSettings('look') }],
      },
    ],
  });

/**
 * The configurations that ?configuration= can name. &settings={"cols":2} changes the settings of
 * the walk's layout or of the accounts, &profile={"userProfileRequired":true} those of the
 * profiles.
 */
const others: Readonly<Record<string, () => Promise<ResourceDocument>>> = {
  accounts: async () =>
    (await import('../accounts/configuration')).createAccountsConfiguration(
      readSettings('settings'),
      readSettings('profile'),
    ),
  articles: async () => (await import('../articles/configuration')).createArticlesConfiguration(),
  nearby: async () => (await import('../nearby/configuration')).createNearbyConfiguration(),
  pages: async () => (await import('../pages/configuration')).createPagesConfiguration(),
  /** With &layout=drawer or another, and with &empty. */
  walk: async () =>
    (await import('../walk/configuration')).createWalkConfiguration(
      parameters.get('layout'),
      parameters.has('empty'),
      readSettings('settings'),
    ),
};

async function getConfiguration(): Promise<ResourceDocument> {
  const other = others[parameters.get('configuration') ?? ''];
  const screen = parameters.get('screen');
  if (other) return other();
  if (screen) return showOnly(screen);
  return (await import('../../app/configuration')).configuration;
}

/**
 * Settings from the page's URL, for any configuration: ?header={"backgroundImage":"…"} or
 * ?notifications={"displayPermissionScreenOnFirstLaunch":true}.
 */
const settings: Readonly<Record<string, Settings>> = {
  'mavlin.navigation': readSettings('header'),
  'mavlin.user-profile': readSettings('profile'),
  'mavlin.notification-center': readSettings('notifications'),
};

const ownPalette = readSettings('palette');
const ownVariables = readSettings('theme');

/**
 * A theme with changes from the page's URL: to its colours (?palette={"nav":"#14532d"}) or its
 * variables (?theme={"navBarBackground":"#5a2a4a"}).
 */
function withOwnLook(resource: Resource): Resource {
  if (resource.type !== 'mavlin.core.themes') return resource;
  const palette = palettes[resource.attributes?.['name'] as ThemeName];
  const variables = { ...makeVariables({ ...palette, ...ownPalette }), ...ownVariables };

  return {
    ...resource,
    attributes: mergeStyles(resource.attributes as Style, { settings: { variables } }),
  };
}

/** The platform's app service, which sends the configuration. */
export const configuration = [
  at('apps').get('/v1/apps/:appId/configurations/current', async () => {
    const { data, included } = Object.entries(settings).reduce(
      (all, [id, own]) => withSettings(all, id, own),
      await getConfiguration(),
    );
    return document(data, { included: included?.map(withOwnLook) });
  }),
];
