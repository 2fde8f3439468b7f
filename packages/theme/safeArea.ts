import { initialWindowMetrics } from 'react-native-safe-area-context';

interface Insets {
  top: number;
  bottom: number;
}

const known: Insets = {
  top: initialWindowMetrics?.insets.top ?? 0,
  bottom: initialWindowMetrics?.insets.bottom ?? 0,
};

/**
 * The room that the phone's own bars take: its clock and camera at the top of the screen, its line
 * or buttons at the bottom. A browser has none.
 *
 * It may change: a message can start the app's code before there is a window. So it is read where
 * something is rendered or a style is worked out, and never kept.
 */
export const safeAreaInsets: Readonly<Insets> = known;

/** Takes over what the phone says; gives whether that is news. */
export function updateSafeAreaInsets({ top, bottom }: Readonly<Insets>): boolean {
  const { top: oldTop, bottom: oldBottom } = known;
  // A bar that is hidden for a while keeps its room, so that nothing jumps.
  known.top = top || oldTop;
  known.bottom = bottom || oldBottom;
  return known.top !== oldTop || known.bottom !== oldBottom;
}
