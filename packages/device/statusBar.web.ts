import type { StatusBarLook } from './types';

let looks: readonly StatusBarLook[] = [];

/** Sets the theme colour of the page, in which a phone's browser shows its own bar. */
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

/** Changes the status bar until the returned function is called. The latest change wins. */
export function pushStatusBar(look: StatusBarLook): () => void {
  show([...looks, look]);
  return () => {
    show(looks.filter((one) => one !== look));
  };
}
