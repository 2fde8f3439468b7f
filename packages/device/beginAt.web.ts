/** A browser takes the focus from the screen that was left a moment after. */
const LEFT_AFTER_MS = 100;

/**
 * Has a screen reader begin at the heading of a new screen, unless the focus is needed elsewhere: in
 * the tab bar, or in a field that waits for letters.
 */
export function beginAt(heading: unknown): () => void {
  const element = heading as HTMLElement | null;

  const timer = setTimeout(() => {
    if (!element || document.activeElement !== document.body) return;
    element.tabIndex = -1;
    // Nothing can be done with it, so nobody has to find it with her eyes.
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
  }, LEFT_AFTER_MS);

  return () => {
    clearTimeout(timer);
  };
}
