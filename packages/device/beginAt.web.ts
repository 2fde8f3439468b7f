/** As long as a screen is on its way in, the one that was left may keep the focus. */
const LONGEST_WAY_MS = 1500;
const LOOK_MS = 100;

/**
 * Has a screen reader begin at the heading of a new screen, unless the focus is needed elsewhere: in
 * the tab bar, or in a field that waits for letters.
 */
export function beginAt(heading: unknown): () => void {
  const element = heading as HTMLElement;
  const end = performance.now() + LONGEST_WAY_MS;

  const timer = setInterval(() => {
    const hasNoFocus = document.activeElement === document.body;
    if (!hasNoFocus && performance.now() < end) return;
    clearInterval(timer);

    // With the first screen the page itself begins.
    if (!hasNoFocus || !navigator.userActivation.hasBeenActive) return;
    element.tabIndex = -1;
    // Nothing can be done with it, so nobody has to find it with her eyes.
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
  }, LOOK_MS);

  return () => {
    clearInterval(timer);
  };
}
