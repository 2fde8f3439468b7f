import type { View } from '../host';
import type { Box, Layout } from '../layout/layout';
import type { LaidOutText } from '../layout/texts';

/** A box may be narrower than its text by a pixel, since all boxes begin and end at whole ones. */
const PIXEL = 0.5;

export const isField = ({ name }: View): boolean => name.includes('TextInput');

/** The lines of a text or a field, as they are shown there. */
export function linesIn({ texts }: Layout, { view, width, padding, border }: Box): LaidOutText {
  const parts = texts.partsOf(view);
  const room = width - padding[1] - padding[3] - border[1] - border[3] + PIXEL;
  if (!isField(view)) return texts.layOut(parts, room, view.props);
  return texts.layOut(parts, view.props['multiline'] ? room : Infinity);
}
