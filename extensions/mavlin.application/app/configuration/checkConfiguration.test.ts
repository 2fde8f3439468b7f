import type { App } from '@mavlin/core';
import type { Resource } from '@mavlin/vorsa-io';
import { checkConfiguration } from './checkConfiguration';

const app = { getExtensions: () => ({ 'x.a': {} }), getScreens: () => ({ 'x.a.List': () => null }), getThemes: () => ({ 'x.a.Rose': () => ({}) }) } as Pick<App, 'getExtensions' | 'getScreens' | 'getThemes'>;

const shortcut = (attributes: object, children: string[] = []): Resource => ({
  type: 'mavlin.core.shortcuts', id: 's', attributes: { action: null, screens: [{ canonicalType: 'x.a.List', canonicalName: 'x.a.List' }], ...attributes },
  relationships: { children: { data: children.map((id) => ({ type: 'mavlin.core.shortcuts', id })) } },
});
const check = (resource: Resource) => {
  const { document, problems } = checkConfiguration({ data: { type: 'mavlin.core.configuration', id: 'c' }, included: [resource] }, app);
  return { left: document.included?.[0], problems };
};

test('what is sound stays as it is', () => {
  const resource = shortcut({ title: 'news' });
  expect(check(resource)).toEqual({ left: resource, problems: [] });
});

test.each([
  ['an unknown extension', { type: 'mavlin.core.extensions', id: 'x.b' }, /^mavlin.core.extensions x.b: the app has no such extension/, {}],
  ['a profile form that is no JSON', { type: 'mavlin.core.extensions', id: 'x.a', attributes: { settings: { profileForm: '{"name"' } } }, /x.a: its profileForm/, { attributes: { settings: { profileForm: '{}' } } }],
  ['a shortcut without screens', shortcut({ screens: undefined }), /s: it opens nothing/, { attributes: { action: null, screens: [] } }],
  ['a screen that the app lacks', shortcut({ action: 'x.a.run', screens: [{ canonicalType: 'x.a.List', canonicalName: 'x.b.List' }] }), /no screen x.b.List/, { attributes: { action: 'x.a.run', screens: [] } }],
  ['a child that is not there', shortcut({}, ['gone']), /s: children names mavlin.core.shortcuts gone/, { relationships: { children: { data: [] } } }],
  ['a theme that the app lacks', { type: 'mavlin.core.themes', id: 't', attributes: { canonicalName: 'x.a.Blue' } }, /t: the app has no theme x.a.Blue/, undefined],
])('%s is named, and the rest goes on', (_name, resource, problem, left) => {
  const result = check(resource);
  expect(result.problems).toEqual([expect.stringMatching(problem)]);
  if (left) expect(result.left).toMatchObject(left);
  else expect(result.left).toBeUndefined();
});
