/** What it returns gives the focus back to what has it now, unless it is somewhere else by then. */
export function rememberFocus(): () => void {
  const before = document.activeElement as HTMLElement | null;
  return () => {
    if (document.activeElement === document.body) before?.focus({ preventScroll: true });
  };
}
