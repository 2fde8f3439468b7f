/** A screen reader only reads changes of an element that it knows, so the text is added later. */
const NOTICED_AFTER_MS = 100;

/** The text is removed again, or it would also be read as a part of the page. */
const REMOVED_AFTER_MS = 5000;

let region: HTMLElement | undefined;

/** Creates an invisible element whose changes are read aloud. */
function createRegion(): HTMLElement {
  const created = document.createElement('div');
  created.role = 'status';
  Object.assign(created.style, {
    position: 'absolute',
    width: '1px',
    height: '1px',
    overflow: 'hidden',
    clipPath: 'inset(50%)',
    whiteSpace: 'nowrap',
  });

  return created;
}

/** Lets a screen reader read a text aloud, after what it is reading now. */
export function announce(text: string): void {
  region ??= createRegion();
  region.replaceChildren();

  // While a dialog is open, screen readers ignore everything outside of it.
  const front = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;
  if (region.parentElement !== front) front.prepend(region);

  const target = region;
  const words = document.createTextNode(text);

  setTimeout(() => {
    target.replaceChildren(words);
  }, NOTICED_AFTER_MS);

  setTimeout(() => {
    words.remove();
  }, NOTICED_AFTER_MS + REMOVED_AFTER_MS);
}
