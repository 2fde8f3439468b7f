import { applyVariants, isPlain, mergeStyles, type Rules } from './mergeStyles';

// Each rule with its INCLUDE lists carried out, made when it is first asked for: a screen needs few
// of the sheet's hundreds.
const known = new WeakMap<Rules, Map<string, Rules>>();

/** The sheet's rule of that name, laid over the rules and named sets that it includes. */
export function getRule(sheet: Rules, name: string, trail: readonly string[] = []): Rules {
  let rules = known.get(sheet);
  if (!rules) known.set(sheet, (rules = new Map()));
  let rule = rules.get(name);
  if (!rule) {
    rules.set(
      name,
      (rule = isPlain(sheet[name]) ? include(sheet, sheet[name], [...trail, name]) : {}),
    );
  }

  return rule;
}

function include(sheet: Rules, rule: Rules, trail: readonly string[]): Rules {
  const own = Object.fromEntries(
    Object.entries(rule)
      .filter(([key]) => key !== 'INCLUDE')
      .map(([key, value]) => [key, isPlain(value) ? include(sheet, value, trail) : value]),
  );
  const names = (rule['INCLUDE'] ?? []) as readonly string[];

  return names.length
    ? [...names.map((name) => included(sheet, name, trail)), own].reduce(mergeStyles)
    : own;
}

function included(sheet: Rules, name: string, trail: readonly string[]): Rules {
  if (isPlain(sheet[name]) && !trail.includes(name)) return getRule(sheet, name, trail);
  console.warn(
    `Style "${trail[0]}" can't include "${name}": ${trail.includes(name) ? 'that one includes it too' : 'there is no such style'}.`,
  );
  return {};
}

/**
 * The rule as a component with these variant names gets it, for what is rendered outside the
 * components of the kit.
 */
export const resolveRule = (
  sheet: Rules,
  styleName: string,
  names: readonly string[] = [],
): Rules => applyVariants(getRule(sheet, styleName), names);
