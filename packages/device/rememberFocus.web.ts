/**
 * What had the focus last, though it may have given it up since: a field does so when she sends its
 * form with Enter. Who presses with a finger or a mouse starts anew from there.
 */
let last: HTMLElement | undefined;

document.addEventListener('focusin', ({ target }) => {
  last = target as HTMLElement;
});

document.addEventListener(
  'pointerdown',
  () => {
    last = undefined;
  },
  { capture: true },
);

const isNowhere = () => document.activeElement === document.body;

/** What it returns gives the focus back to what has it now, unless it is somewhere else by then. */
export function rememberFocus(): () => void {
  const before = isNowhere() ? last : (document.activeElement as HTMLElement | null);
  return () => {
    if (isNowhere()) before?.focus({ preventScroll: true });
  };
}
