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

/** The relationships that must be lists, by the type of the resource: code relies on them. */
const REQUIRED_LISTS: Readonly<Record<string, readonly string[]>> = {
  'mavlin.core.configuration': ['navigation', 'extensions', 'themes'],
  'mavlin.core.shortcuts': ['children'],
};

/**
 * Removes references to missing resources, and repeated ones: a navigator can't hold the same entry
 * twice. Adds required lists that are missing.
 */
function checkReferences(resource: Resource, present: ReadonlySet<string>, note: Note): Resource {
  const isPresent =
    (name: string) =>
    (reference: Reference): boolean => {
      const isFound = present.has(keyOf(reference));
      if (!isFound) note(`${name} names ${keyOf(reference)}, which is not there`);
      return isFound;
    };

  const isNew =
    (name: string) =>
    (reference: Reference, index: number, all: readonly Reference[]): boolean => {
      const isRepeated = all.findIndex((other) => keyOf(other) === keyOf(reference)) < index;
      if (isRepeated) note(`${name} names ${keyOf(reference)} twice`);
      return !isRepeated;
    };

  const relationships: Record<string, Relationship> = {};
  for (const [name, { data }] of Object.entries(resource.relationships ?? {})) {
    if (Array.isArray(data)) {
      relationships[name] = { data: data.filter(isPresent(name)).filter(isNew(name)) };
    } else {
      relationships[name] = { data: data && isPresent(name)(data as Reference) ? data : null };
    }
  }

  for (const name of ownValue(REQUIRED_LISTS, resource.type) ?? []) {
    if (Array.isArray(relationships[name]?.data)) continue;
    note(`it has no ${name}`);
    relationships[name] = { data: [] };
  }

  return { ...resource, relationships };
}

/** Makes the first theme the default when there is none: the app's icons come from that theme. */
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
 * Checks a configuration document before the app relies on it. Returns a corrected document,
 * without references that lead nowhere and with all required parts, and a line for each correction.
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
