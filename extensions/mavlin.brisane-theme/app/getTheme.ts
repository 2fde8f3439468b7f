import { mergeStyles, createLazySheet, type Style } from '@mavlin/theme';
import { getTheme as getKitTheme } from '@mavlin/ui';
import { extensionRules, sharedRules } from './rules';

/** Creates the whole style sheet from the current theme variables. */
export const getTheme = (): Style =>
  createLazySheet(
    sharedRules.reduce((sheet, makeRules) => mergeStyles(sheet, makeRules()), getKitTheme()),
    extensionRules,
  );
