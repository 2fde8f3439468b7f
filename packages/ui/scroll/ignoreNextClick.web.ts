const ignore = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

export function ignoreNextClick(): void {
  window.addEventListener('click', ignore, { capture: true, once: true });
  // A finger's drag ends without a click; the next one is meant.
  setTimeout(() => window.removeEventListener('click', ignore, { capture: true }), 50);
}
