import { defineRules, type Style } from '@mavlin/theme';

const ENDS = { start: 'flex-start', center: 'center', end: 'flex-end' };

/**
 * "h-center", "v-end" and so on mean the screen's directions, whichever way the children follow
 * each other.
 */
const placesIn = (direction: 'row' | 'column'): Style =>
  Object.fromEntries(
    Object.entries(ENDS).flatMap(([end, value]) => [
      [`.h-${end}`, direction === 'row' ? { justifyContent: value } : { alignItems: value }],
      [`.v-${end}`, direction === 'row' ? { alignItems: value } : { justifyContent: value }],
    ]),
  );

/**
 * How a container that lays out its children in `direction` can be told to arrange them, and
 * itself.
 */
export const arrangement = (direction: 'row' | 'column'): Style =>
  defineRules({
    flexDirection: direction,
    ...placesIn(direction),
    [direction === 'row' ? '.vertical' : '.horizontal']: {
      flexDirection: direction === 'row' ? 'column' : 'row',
      alignItems: 'stretch',
      justifyContent: 'flex-start',
      ...placesIn(direction === 'row' ? 'column' : 'row'),
    },
    '.space-between': { justifyContent: 'space-between' },
    '.wrap': { flexWrap: 'wrap' },
    '.stretch': { alignSelf: 'stretch' },
    '.flexible': { flex: 1 },
    '.inflexible': { flexGrow: 0, flexShrink: 0 },
    '.collapsed': { flexShrink: 1 },
    '.fill-parent': { INCLUDE: ['fillParent'] },
  });

const ROWS = { top: 'flex-start', middle: 'center', bottom: 'flex-end' };
const COLUMNS = { Left: 'flex-start', Center: 'center', Right: 'flex-end' };

/** Named sets that rules of the theme include. */
export const namedSets = (): Style =>
  defineRules({
    fillParent: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
    alignmentVariants: Object.fromEntries(
      Object.entries(ROWS).flatMap(([row, justifyContent]) => [
        [`.${row}`, { justifyContent }],
        ...Object.entries(COLUMNS).map(([column, alignItems]) => [
          `.${row}${column}`,
          { justifyContent, alignItems },
        ]),
      ]),
    ),
  });
