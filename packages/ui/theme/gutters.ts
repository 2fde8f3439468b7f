import { resolveVariable, variableResolver, type Style, type ThemeVariables } from '@mavlin/theme';

const SIZES = { sm: 'smallGutter', md: 'mediumGutter', lg: 'largeGutter', xl: 'extraLargeGutter' };

// From the general to the specific, since later variants win.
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

const cache = new WeakMap<ThemeVariables, Partial<Record<Kind, Style>>>();

/**
 * The variants "md-gutter", "lg-gutter-top" and so on. Containers use them as padding, all other
 * components as margins.
 */
export function gutters(kind: Kind): Style {
  const variables = variableResolver.getVariables();
  const cached = cache.get(variables) ?? {};
  cache.set(variables, cached);
  return (cached[kind] ??= makeGutters(kind));
}
