import { defineRules, type Style } from '@mavlin/theme';

const ENDS = { start: 'flex-start', center: 'center', end: 'flex-end' };

/**
 * Variants such as "h-center" and "v-end". "h" always means horizontally on the screen, whatever
 * the container's `flexDirection` is.
 */
const alignments = (direction: 'row' | 'column'): Style =>
  Object.fromEntries(
    Object.entries(ENDS).flatMap(([end, value]) => [
      [`.h-${end}`, direction === 'row' ? { justifyContent: value } : { alignItems: value }],
      [`.v-${end}`, direction === 'row' ? { alignItems: value } : { justifyContent: value }],
    ]),
  );

/** The layout variants of a container whose children by default follow each other in `direction`. */
export const arrangement = (direction: 'row' | 'column'): Style =>
  defineRules({
    flexDirection: direction,
    ...alignments(direction),
    [direction === 'row' ? '.vertical' : '.horizontal']: {
      flexDirection: direction === 'row' ? 'column' : 'row',
      alignItems: 'stretch',
      justifyContent: 'flex-start',
      ...alignments(direction === 'row' ? 'column' : 'row'),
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

/** Sets of values that rules can name in their INCLUDE lists. */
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
