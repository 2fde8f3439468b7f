import { mergeStyles, createLazySheet, type Style } from '@mavlin/theme';
import { getTheme as getKitTheme } from '@mavlin/ui';
import { extensionRules, sharedRules } from './rules';

/** The whole style sheet, worked out from the variables that are installed at this moment. */
export const getTheme = (): Style =>
  createLazySheet(
    sharedRules.reduce((sheet, makeRules) => mergeStyles(sheet, makeRules()), getKitTheme()),
    extensionRules,
  );
