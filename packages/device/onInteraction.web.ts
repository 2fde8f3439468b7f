/** "click" also comes from the keyboard; "pointercancel" comes when a finger begins to scroll. */
const INTERACTIONS = ['click', 'wheel', 'pointercancel'] as const;

export function onInteraction(listener: () => void): () => void {
  const onEvent = () => {
    listener();
  };

  // In the capture phase, before a component can stop the event.
  for (const event of INTERACTIONS) {
    window.addEventListener(event, onEvent, { capture: true, passive: true });
  }

  return () => {
    for (const event of INTERACTIONS) window.removeEventListener(event, onEvent, { capture: true });
  };
}
