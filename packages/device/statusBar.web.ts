import type { StatusBarLook } from './types';

let looks: readonly StatusBarLook[] = [];

/** A phone's browser colours its own bar as the page asks. */
function show(next: readonly StatusBarLook[]): void {
  looks = next;
  const color = looks.findLast(({ backgroundColor }) => backgroundColor)?.backgroundColor;
  const meta =
    document.querySelector<HTMLMetaElement>('meta[name="theme-color"]') ??
    document.head.appendChild(
      Object.assign(document.createElement('meta'), { name: 'theme-color' }),
    );
  meta.content = color ?? '';
}

/**
 * Gives the status bar another look until the returned function is called. The latest look counts.
 */
export function pushStatusBar(look: StatusBarLook): () => void {
  show([...looks, look]);
  return () => {
    show(looks.filter((one) => one !== look));
  };
}
