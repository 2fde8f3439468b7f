import { mergeStyles, type Style } from '@mavlin/theme';
import type { Resource, ResourceDocument } from '@mavlin/vorsa-io';
import type { Settings } from 'mavlin.application';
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

const ownVariables = askedRecord('theme');

/** Tries the variables of a look of one's own: ?theme={"navBarBackground":"#5a2a4a"}. */
const wear = (resource: Resource): Resource =>
  resource.type === 'mavlin.core.themes'
    ? {
        ...resource,
        attributes: mergeStyles(resource.attributes as Style, {
          settings: { variables: ownVariables },
        }),
      }
    : resource;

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
