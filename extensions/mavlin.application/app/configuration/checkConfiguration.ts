import { ownValue } from '@mavlin/values';
import {
  readDocument,
  type Reference,
  type Relationship,
  type Resource,
  type ResourceDocument,
} from '@mavlin/vorsa-io';
import { checkResource, type Installed, type Note } from './checkResource';

const keyOf = ({ type, id }: Reference): string => `${type} ${id}`;

/** The lists that everyone expects to find, be they empty. */
const LISTS: Readonly<Record<string, readonly string[]>> = {
  'mavlin.core.configuration': ['navigation', 'extensions', 'themes'],
  'mavlin.core.shortcuts': ['children'],
};

/**
 * The resource without references to what is not there, and without repeated ones: a navigator
 * can't hold the same entry twice.
 */
function checkReferences(resource: Resource, present: ReadonlySet<string>, note: Note): Resource {
  const leadsSomewhere =
    (name: string) =>
    (reference: Reference): boolean => {
      const leads = present.has(keyOf(reference));
      if (!leads) note(`${name} names ${keyOf(reference)}, which is not there`);
      return leads;
    };

  const isNew =
    (name: string) =>
    (reference: Reference, index: number, all: readonly Reference[]): boolean => {
      const isRepeated = all.findIndex((other) => keyOf(other) === keyOf(reference)) < index;
      if (isRepeated) note(`${name} names ${keyOf(reference)} twice`);
      return !isRepeated;
    };

  const relationships: Record<string, Relationship> = {};
  for (const [name, { data: to }] of Object.entries(resource.relationships ?? {})) {
    if (Array.isArray(to)) {
      relationships[name] = { data: to.filter(leadsSomewhere(name)).filter(isNew(name)) };
    } else {
      relationships[name] = { data: to && leadsSomewhere(name)(to as Reference) ? to : null };
    }
  }

  for (const name of ownValue(LISTS, resource.type) ?? []) {
    if (Array.isArray(relationships[name]?.data)) continue;
    note(`it has no ${name}`);
    relationships[name] = { data: [] };
  }

  return { ...resource, relationships };
}

/** The icons lie in the default theme, so there must be one. */
function checkDefaultTheme(configuration: Resource, note: Note): Resource {
  const { defaultTheme, themes } = configuration.relationships ?? {};
  const [first] = themes?.data as readonly Reference[];
  if (defaultTheme?.data || !first) return configuration;
  note(`it has no default theme, so ${first.id} takes its place`);
  return {
    ...configuration,
    relationships: { ...configuration.relationships, defaultTheme: { data: first } },
  };
}

/**
 * Looks at a configuration document before the app relies on it. Gives the document without the
 * parts that lead nowhere and with what must not be missing, and a line for each change.
 */
export function checkConfiguration(
  given: ResourceDocument,
  app: Installed,
): { document: ResourceDocument; problems: readonly string[] } {
  const problems: string[] = [];
  const noteFor =
    (resource: Resource): Note =>
    (problem) => {
      problems.push(`${keyOf(resource)}: ${problem}.`);
    };

  const {
    data: [configuration],
    all,
  } = readDocument(given, 'The configuration');
  const usable = all
    .filter((resource) => resource !== configuration)
    .flatMap((resource) => checkResource(resource, app, noteFor(resource)) ?? []);
  const present = new Set(usable.map(keyOf));
  const checked = (resource: Resource): Resource =>
    checkReferences(resource, present, noteFor(resource));

  return {
    document: {
      data: configuration
        ? checkDefaultTheme(checked(configuration), noteFor(configuration))
        : null,
      included: usable.map(checked),
    },
    problems,
  };
}
