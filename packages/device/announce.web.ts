/** Screen readers notice only what changes in a place that they know. */
const NOTICED_AFTER_MS = 100;

/** Screen readers have taken it down long before. What stays would be read as a part of the page. */
const HEARD_AFTER_MS = 5000;

let place: HTMLElement | undefined;

/** It is there to be heard, and takes no room. */
function createPlace(): HTMLElement {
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

/** Has a screen reader read it aloud, after what it is just saying. */
export function announce(text: string): void {
  place ??= createPlace();
  place.replaceChildren();

  // Outside of an open dialog nothing is heard.
  const front = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;
  if (place.parentElement !== front) front.prepend(place);

  const heardIn = place;
  const words = document.createTextNode(text);

  setTimeout(() => {
    heardIn.replaceChildren(words);
  }, NOTICED_AFTER_MS);

  setTimeout(() => {
    words.remove();
  }, NOTICED_AFTER_MS + HEARD_AFTER_MS);
}
