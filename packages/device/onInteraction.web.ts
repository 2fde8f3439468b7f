/** A press, also with the keyboard; a turn of the wheel; a finger that begins to scroll. */
const INTERACTIONS = ['click', 'wheel', 'pointercancel'] as const;

export function onInteraction(listener: () => void): () => void {
  const hear = () => {
    listener();
  };

  // Before anybody can keep it from the page.
  for (const event of INTERACTIONS) {
    window.addEventListener(event, hear, { capture: true, passive: true });
  }

  return () => {
    for (const event of INTERACTIONS) window.removeEventListener(event, hear, { capture: true });
  };
}
