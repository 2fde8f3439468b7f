import { mergeStyles, type Style } from '@mavlin/theme';
import { getTheme as getKitTheme } from '@mavlin/ui';
import * as extensionThemes from './rules';

/** The whole style sheet, worked out from the variables that are installed at this moment. */
export function getTheme(): Style {
  const rules: Style = Object.assign({}, ...Object.values(extensionThemes).map((makeRules) => makeRules()));
  return mergeStyles(getKitTheme(), rules);
}
