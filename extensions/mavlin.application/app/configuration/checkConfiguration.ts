import type { App } from '@mavlin/core';
import type { Reference, Resource, ResourceDocument } from '@mavlin/vorsa-io';
import type { ShortcutScreen } from './types';

type Installed = Pick<App, 'getExtensions' | 'getScreens' | 'getThemes'>;
type Note = (problem: string) => void;

const withAttributes = (resource: Resource, changed: object): Resource => ({ ...resource, attributes: { ...resource.attributes, ...changed } });

function isJson(text: unknown): boolean {
  try {
    return typeof JSON.parse(String(text)) === 'object';
  } catch {
    return false;
  }
}

function checkExtension(extension: Resource, app: Installed, note: Note): Resource {
  if (!(extension.id in app.getExtensions())) note('the app has no such extension');
  const settings = extension.attributes?.['settings'] as Readonly<Record<string, unknown>> | undefined;
  if (settings?.['profileForm'] === undefined || isJson(settings['profileForm'])) return extension;
  note('its profileForm is no JSON text, so the profile has no fields');
  return withAttributes(extension, { settings: { ...settings, profileForm: '{}' } });
}

// The main layouts and the top tabs are no screens of their own.
const MAIN_LAYOUT = /^mavlin\.(navigation\.(TabBar|Drawer|None)|sub-navigation\.TabList)$/;

function checkShortcut(shortcut: Resource, app: Installed, note: Note): Resource {
  const { screens, action } = shortcut.attributes ?? {};
  const given: readonly ShortcutScreen[] = Array.isArray(screens) ? screens : [];
  const known = given.filter(({ canonicalName }) => {
    const exists = MAIN_LAYOUT.test(canonicalName) || canonicalName in app.getScreens();
    if (!exists) note(`the app has no screen ${canonicalName}`);
    return exists;
  });
  if (!given.length && !action) note('it opens nothing, so it is left out');
  return known.length === given.length && given === screens ? shortcut : withAttributes(shortcut, { screens: known });
}

function checkTheme(theme: Resource, app: Installed, note: Note): Resource | undefined {
  const name = String(theme.attributes?.['canonicalName']);
  if (name in app.getThemes()) return theme;
  note(`the app has no theme ${name}`);
  return undefined;
}

/** Gives the resource back, mended where it must be, or nothing when it is of no use. */
type Check = (resource: Resource, app: Installed, note: Note) => Resource | undefined;

const asItIs: Check = (resource) => resource;
const checks: Readonly<Record<string, Check>> = {
  'mavlin.core.extensions': checkExtension,
  'mavlin.core.shortcuts': checkShortcut,
  'mavlin.core.themes': checkTheme,
};

const keyOf = ({ type, id }: Reference): string => `${type} ${id}`;

/**
 * Looks at a configuration document before the app relies on it. Gives the document without the parts that lead nowhere, and
 * a line for each of them.
 */
export function checkConfiguration({ data, included = [], ...rest }: ResourceDocument, app: Installed): { document: ResourceDocument; problems: readonly string[] } {
  const problems: string[] = [];
  const noteFor = (resource: Resource): Note => (problem) => { problems.push(`${keyOf(resource)}: ${problem}.`); };

  const usable = included.flatMap((resource) => (checks[resource.type] ?? asItIs)(resource, app, noteFor(resource)) ?? []);
  const present = new Set(usable.map(keyOf));

  function withoutDeadReferences(resource: Resource): Resource {
    const note = noteFor(resource);
    const leadsSomewhere = (name: string) => (reference: Reference): boolean => {
      const leads = present.has(keyOf(reference));
      if (!leads) note(`${name} names ${keyOf(reference)}, which is not there`);
      return leads;
    };
    const relationships = Object.entries(resource.relationships ?? {}).map(([name, { data: to }]) => {
      if (Array.isArray(to)) return [name, { data: to.filter(leadsSomewhere(name)) }];
      return [name, { data: to && leadsSomewhere(name)(to as Reference) ? to : null }];
    });
    return { ...resource, relationships: Object.fromEntries(relationships) };
  }

  return {
    document: { ...rest, data: data && withoutDeadReferences(data as Resource), included: usable.map(withoutDeadReferences) },
    problems,
  };
}
