const INTERVAL_MS = 100;
/** Long enough for content that has to be loaded first. */
const TIMEOUT_MS = 10_000;

const canScroll = (element: Element): boolean =>
  element.scrollHeight > element.clientHeight &&
  /auto|scroll/.test(getComputedStyle(element).overflowY);

/** The scrolling element in the middle of the page, which belongs to the screen in front. */
const findScroller = (): Element | undefined =>
  document.elementsFromPoint(innerWidth / 2, innerHeight / 2).find(canScroll);

export const getScrollTop = (): number => findScroller()?.scrollTop ?? 0;

/** Scrolls the screen in front to this offset as soon as its content is long enough. */
export function restoreScrollTop(top: number): void {
  const end = performance.now() + TIMEOUT_MS;

  const timer = setInterval(() => {
    const scroller = findScroller();
    const isLongEnough = !!scroller && scroller.scrollHeight - scroller.clientHeight >= top;
    if (isLongEnough) scroller.scrollTop = top;
    if (isLongEnough || performance.now() > end) clearInterval(timer);
  }, INTERVAL_MS);
}
