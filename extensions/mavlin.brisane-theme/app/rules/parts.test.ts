import { getRule, isNested, isPlain, isVariant, variableResolver, type Rules } from '@mavlin/theme';
import { getTheme } from '../getTheme';
import { findBoundComponents, type Parts } from '../testing/boundComponents';
import { themeResources } from '../themeResources';

const { variables } = themeResources[0]!.attributes!['settings'] as { variables: object };
const sizes = { tabBarHeight: 60, tabBarItemHeight: 60, window: { width: 375, height: 812 } };

/** Parts by which another theme may set one apart from the others. Here they need no rule. */
const OFFERED = [
  // All lists look alike.
  'categories',
  'emptyState',
  // One rule holds for all screens, fields and buttons of the accounts.
  'keyboardAvoidingViewContainer',
  'loginScreen',
  'registerScreen',
  'codeInput',
  'emailInput',
  'inputCaption',
  'inputWrapper',
  'passwordLabelContainer',
  'usernameContainer',
  'forgotPasswordText',
  'loginButton',
  'registerButton',
  // Large letters need the height.
  'titleMaxHeight',
  'subtitleMaxHeight',
  // They stand well where they are.
  'episodeInfo',
  'wiggleAnimation',
];

/** One of React Native's own, and one for those who extend the checklists. */
const MAY_BE_UNREAD = ['shadowOffset', 'endFillColor'];

const join = (one: Parts = {}, other: Parts = {}): Parts =>
  Object.fromEntries(
    [...new Set([...Object.keys(one), ...Object.keys(other)])].map((name) => [
      name,
      join(one[name], other[name]),
    ]),
  );

/** What a rule gives, with and without its variants. */
const given = (rule: Rules): Parts =>
  Object.entries(rule)
    .map(([name, value]): Parts => {
      if (isVariant(name)) return given(value as Rules);
      if (isNested(name)) return {};
      return { [name]: isPlain(value) ? given(value) : {} };
    })
    .reduce(join, {});

const namesIn = (parts: Parts): readonly string[] =>
  Object.entries(parts).flatMap(([name, inside]) => [name, ...namesIn(inside)]);

variableResolver.setVariables({ ...variables, sizes });
const theme: Rules = getTheme();
const components = findBoundComponents();

test('a component reads no part of its style that no rule gives', () => {
  // A part may come from the rule of the component around it, which hands it on.
  const known = new Set(
    Object.keys(theme).flatMap((name) => [
      ...namesIn(given(getRule(theme, name))),
      ...Object.values(getRule(theme, name))
        .filter(isPlain)
        .flatMap((inside) => namesIn(given(inside))),
    ]),
  );

  const unknown = components.flatMap(({ file, read, own }) =>
    Object.keys(read)
      .filter((part) => !known.has(part) && !own[part])
      .map((part) => ({ file, part })),
  );

  expect(unknown.filter(({ part }) => !OFFERED.includes(part))).toEqual([]);
  // Whatever has got a rule, or isn't read any more, leaves the list.
  expect(OFFERED.filter((name) => !unknown.some(({ part }) => part === name))).toEqual([]);
});

test('a rule gives no part that its component doesn’t read', () => {
  const unread = Object.keys(theme).flatMap((name) => {
    const readers = components.filter(({ hasName }) => hasName(name));
    if (!readers.length) return [];
    const read = readers.map((one) => one.read).reduce(join, {});

    return Object.entries(given(theme[name] as Rules))
      .filter(
        ([part, inside]) =>
          Object.keys(inside).length && !read[part] && !MAY_BE_UNREAD.includes(part),
      )
      .map(([part]) => `${name}: ${part}`);
  });

  expect(unread).toEqual([]);
});
