import { mergeStyles, type Style } from '@mavlin/theme';
import { makeVariables } from '@mavlin/ui';
import type { Resource, ResourceDocument } from '@mavlin/vorsa-io';
import type { Settings } from 'mavlin.application';
import { palettes, type ThemeName } from 'mavlin.brisane-theme';
import { at, document } from '../service';
import { withSettings } from '../withSettings';

const asked = new URLSearchParams(globalThis.location?.search);
const askedRecord = (name: string) => JSON.parse(asked.get(name) ?? '{}') as Settings;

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
        settings: askedRecord('settings'),
        screens: [{ settings: askedRecord('look') }],
      },
    ],
  });

/**
 * What ?configuration= can name. &settings={"cols":2} are those of the walk's layout or of the
 * accounts, &profile={"userProfileRequired":true} of the members' profiles.
 */
const others: Readonly<Record<string, () => Promise<ResourceDocument>>> = {
  accounts: async () =>
    (await import('../accounts/configuration')).createAccountsConfiguration(
      askedRecord('settings'),
      askedRecord('profile'),
    ),
  articles: async () => (await import('../articles/configuration')).createArticlesConfiguration(),
  nearby: async () => (await import('../nearby/configuration')).createNearbyConfiguration(),
  pages: async () => (await import('../pages/configuration')).createPagesConfiguration(),
  /** With &layout=drawer or another, and with &empty. */
  walk: async () =>
    (await import('../walk/configuration')).createWalkConfiguration(
      asked.get('layout'),
      asked.has('empty'),
      askedRecord('settings'),
    ),
};

async function getConfiguration(): Promise<ResourceDocument> {
  const other = others[asked.get('configuration') ?? ''];
  const screen = asked.get('screen');
  if (other) return other();
  return screen ? showOnly(screen) : (await import('../../app/configuration')).configuration;
}

/**
 * Laid over those of any configuration. ?header={"backgroundImage":"…"} and
 * ?notifications={"displayPermissionScreenOnFirstLaunch":true} change them.
 */
const settings: Readonly<Record<string, Settings>> = {
  'mavlin.navigation': askedRecord('header'),
  'mavlin.user-profile': askedRecord('profile'),
  'mavlin.notification-center': askedRecord('notifications'),
};

const ownPalette = askedRecord('palette');
const ownVariables = askedRecord('theme');

/**
 * Tries a look of one's own, by its colours (?palette={"nav":"#14532d"}) or its variables
 * (?theme={"navBarBackground":"#5a2a4a"}).
 */
function wear(resource: Resource): Resource {
  if (resource.type !== 'mavlin.core.themes') return resource;
  const palette = palettes[resource.attributes?.['name'] as ThemeName];
  const variables = { ...makeVariables({ ...palette, ...ownPalette }), ...ownVariables };

  return {
    ...resource,
    attributes: mergeStyles(resource.attributes as Style, { settings: { variables } }),
  };
}

/** The platform's app service: what the app is made of. */
export const configuration = [
  at('apps').get('/v1/apps/:appId/configurations/current', async () => {
    const { data, included } = Object.entries(settings).reduce(
      (all, [id, own]) => withSettings(all, id, own),
      await getConfiguration(),
    );
    return document(data, { included: included?.map(wear) });
  }),
];
