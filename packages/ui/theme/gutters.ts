import { resolveVariable, variableResolver, type Style, type ThemeVariables } from '@mavlin/theme';

const SIZES = { sm: 'smallGutter', md: 'mediumGutter', lg: 'largeGutter', xl: 'extraLargeGutter' };

// From the widest to the narrowest: a later variant wins.
const SIDES = {
  '': '',
  '-horizontal': 'Horizontal',
  '-vertical': 'Vertical',
  '-top': 'Top',
  '-bottom': 'Bottom',
  '-left': 'Left',
  '-right': 'Right',
};

type Kind = 'padding' | 'margin';

function makeGutters(kind: Kind): Style {
  const variants = Object.entries(SIDES).flatMap(([ending, side]) =>
    Object.entries(SIZES).map(([size, variable]) => [
      `.${size}-gutter${ending}`,
      { [kind + side]: resolveVariable(variable) },
    ]),
  );

  return Object.fromEntries(variants) as Style;
}

const made = new WeakMap<ThemeVariables, Partial<Record<Kind, Style>>>();

/**
 * The variants "md-gutter", "lg-gutter-top" and so on: room inside containers, room around
 * everything else.
 */
export function gutters(kind: Kind): Style {
  const variables = variableResolver.getVariables();
  const known = made.get(variables) ?? {};
  made.set(variables, known);
  return (known[kind] ??= makeGutters(kind));
}
