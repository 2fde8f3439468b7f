import { createRef, type ReactElement, type ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { render } from '@testing-library/react-native';
import { connectStyle, defineRules, resolveRule, StyleProvider, type Rules, type Style } from '.';

interface BoxProps {
  style: Rules;
  styleName?: string;
  children?: ReactNode;
}

let seen: Record<string, Rules> = {};

/** A component bound to `name` that records the style it gets. */
const box = (name: string, defaultStyle?: Rules) =>
  connectStyle(
    name,
    defaultStyle,
  )(({ style, children }: BoxProps) => {
    seen[name] = style;
    return <>{children}</>;
  });

const Outer = box('x.Outer');
const Middle = box('x.Middle');
const Inner = box('x.Inner');
const Plain = box('x.Plain', { color: 'default', margin: 1 });

function renderStyled(sheet: Rules, element: ReactElement) {
  seen = {};
  return render(<StyleProvider style={sheet}>{element}</StyleProvider>);
}

const moving = new Animated.Value(1);
const action = () => {};

test.each<
  [rule: string, sheet: Rules, element: () => ReactElement, expected: Record<string, Rules>]
>([
  [
    'an included rule lies below the keys beside it, at any depth',
    {
      set: { color: 'set', '.big': { size: 9 } },
      'x.Inner': { INCLUDE: ['set'], color: 'own', part: { INCLUDE: ['set'] } },
    },
    () => <Inner styleName="big" />,
    { 'x.Inner': { color: 'own', size: 9, part: { color: 'set', '.big': { size: 9 } } } },
  ],
  [
    'a variant inside a variant needs both names',
    {
      'x.Inner': { '.wide': { a: 1, '.tall': { b: 1 } }, '.tall': { c: 1 } },
    },
    () => <Inner styleName="tall" />,
    { 'x.Inner': { c: 1 } },
  ],
  [
    'variants apply in the order of the rule, whatever the order of the names',
    {
      'x.Inner': { size: 0, '.first': { size: 1 }, '.second': { size: 2 } },
    },
    () => <Inner styleName=" second  first " />,
    { 'x.Inner': { size: 2 } },
  ],
  [
    'parts are merged; lists, functions and animated values are replaced as a whole; undefined changes nothing',
    {
      'x.Inner': { part: { a: 1, b: 1 }, list: [1, 2, 3], moving: { a: 1 }, color: 'sheet' },
    },
    () => <Inner style={{ part: { b: 2 }, list: [4], moving, action, color: undefined }} />,
    { 'x.Inner': { part: { a: 1, b: 2 }, list: [4], moving, action, color: 'sheet' } as never },
  ],
  [
    'a shorthand replaces the longhands below it',
    {
      'x.Inner': {
        paddingLeft: 5,
        paddingTop: 5,
        marginHorizontal: 5,
        borderBottomWidth: 5,
        borderBottomColor: 'red',
      },
    },
    () => <Inner style={{ paddingHorizontal: 1, margin: 0, marginTop: 2, borderWidth: 0 }} />,
    {
      'x.Inner': {
        paddingTop: 5,
        paddingHorizontal: 1,
        margin: 0,
        marginTop: 2,
        borderWidth: 0,
        borderBottomColor: 'red',
      },
    },
  ],
  [
    'default, sheet, ancestors from the outermost on, style prop: the later wins, even over a variant of the earlier',
    {
      'x.Outer': { 'x.Plain': { a: 'outer', b: 'outer', c: 'outer' } },
      'x.Middle': { 'x.Plain': { b: 'middle', c: 'middle' } },
      'x.Plain': { a: 'sheet', '.loud': { margin: 2, c: 'variant' } },
    },
    () => (
      <Outer>
        <Middle>
          <Plain styleName="loud" style={[{ c: 'handed' }, false, null, [{ d: 'handed' }]]} />
        </Middle>
      </Outer>
    ),
    {
      'x.Plain': { color: 'default', margin: 2, a: 'outer', b: 'middle', c: 'handed', d: 'handed' },
    },
  ],
  [
    'a rule for components inside reaches through others, and may come with a style prop',
    {
      'x.Outer': { 'x.Inner': { a: 1, '.deep': { b: 1 } } },
      'x.Middle': { color: 'middle' },
    },
    () => (
      <Outer>
        <Middle style={{ 'x.Inner': { c: 1 } }}>
          <Inner styleName="deep" />
        </Middle>
      </Outer>
    ),
    {
      'x.Outer': {},
      'x.Middle': { color: 'middle' },
      'x.Inner': { a: 1, b: 1, c: 1 },
    },
  ],
])('%s', (_rule, sheet, element, expected) => {
  renderStyled(sheet, element());
  for (const name of Object.keys(expected)) expect(seen[name]).toEqual(expected[name]);
});

test('re-rendered with the same style, a component and all inside it get the same style objects', () => {
  const sheet = { 'x.Outer': { color: 'red', 'x.Inner': { a: 1 } } };
  const handed = { b: 1 };
  const element = (style: Rules) => (
    <StyleProvider style={sheet}>
      <Outer style={style}>
        <Inner style={[handed, false]} />
      </Outer>
    </StyleProvider>
  );
  const { rerender } = renderStyled(sheet, element(handed));
  const first = seen;
  seen = {};
  rerender(element(handed));
  expect(
    [seen['x.Outer'], seen['x.Inner']].map(
      (style, i) => style === [first['x.Outer'], first['x.Inner']][i],
    ),
  ).toEqual([true, true]);
  // A new style for the one around changes nothing for those inside.
  rerender(element({ b: 2 }));
  expect(seen['x.Inner']).toBe(first['x.Inner']);
});

test('the component gets its props, names made of them, and a ref; it keeps its static members', () => {
  const Bare = Object.assign(
    ({ style, ...props }: BoxProps & { selected?: boolean }) => <View {...props} style={style} />,
    { loginRequired: false },
  );
  const Tab = connectStyle<{ selected?: boolean }>('x.Tab', {}, (names, { selected }) =>
    selected ? [...names, 'selected'] : names,
  )(Bare);
  const ref = createRef<View>();
  const { root } = renderStyled(
    { 'x.Tab': { '.selected': { opacity: 1 }, '.small': { flex: 1 } } },
    <Tab ref={ref} selected styleName="small" />,
  );
  expect(root.props).toMatchObject({
    selected: true,
    styleName: 'small',
    style: { opacity: 1, flex: 1 },
  });
  expect(ref.current).toBeTruthy();
  expect(Tab.loginRequired).toBe(false);
});

test('the default style has only parts that are in the props of the component', () => {
  const Card = ({ style }: { style: { title?: Style } }) => <View style={style.title} />;
  const look = { title: { flex: 1 }, '.big': { title: { flex: 2 } }, 'x.Inner': { flex: 3 } };
  const Bound = connectStyle('x.Card', look)(Card);
  expect(renderStyled({}, <Bound styleName="big" />).root.props['style']).toEqual({ flex: 2 });

  // @ts-expect-error The part is called "title".
  connectStyle('x.Card', { titel: { flex: 1 } })(Card);
});

test('a misspelt value does not compile, at any depth of a look, a rule or a style', () => {
  // @ts-expect-error It is called "fontSize".
  connectStyle('x.Card', { '.big': { title: { fontsize: 31 } } });
  const workedOut: Rules = { anything: 1 };
  // @ts-expect-error It is called "borderRadius".
  defineRules({ 'x.Card': { title: { ...workedOut, borderRadus: 4 } } });
  expect(defineRules({ 'x.Card': { title: { ...workedOut, borderRadius: 4 } } })).toBeTruthy();

  const Card = connectStyle('x.Card')(({ style }: { style: { title?: Style } }) => (
    <View style={style.title} />
  ));
  // @ts-expect-error The part is called "title".
  expect(<Card style={{ titel: { flex: 1 } }} />).toBeTruthy();
  // @ts-expect-error It is called "row".
  expect(<Card style={[{ title: { flexDirection: 'rwo' } }]} />).toBeTruthy();
  // @ts-expect-error All that it shows is its title.
  expect(<Card style={{ flex: 1 }} />).toBeTruthy();
});

test('outside of React a rule is read with its variants; a wrong INCLUDE is logged once and skipped', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const sheet = {
    a: { INCLUDE: ['b', 'nowhere'], color: 'a', '.big': { size: 2 } },
    b: { INCLUDE: ['a'], flex: 1 },
  };
  expect(resolveRule(sheet, 'a', ['big'])).toEqual({ color: 'a', flex: 1, size: 2 });
  expect(resolveRule(sheet, 'a')).toEqual({ color: 'a', flex: 1, '.big': undefined });
  expect(resolveRule(sheet, 'c')).toEqual({});
  expect(warn.mock.calls).toEqual([
    ['Style "a" can\'t include "a": that one includes it too.'],
    ['Style "a" can\'t include "nowhere": there is no such style.'],
  ]);
  warn.mockRestore();
});
