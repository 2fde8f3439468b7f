const ignore = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

export function ignoreNextClick(): void {
  window.addEventListener('click', ignore, { capture: true, once: true });
  // After a drag by touch there is no such click, and the user's next one must count.
  setTimeout(() => window.removeEventListener('click', ignore, { capture: true }), 50);
}
