const LOOK_MS = 100;
/** The content may have to come first. */
const LONGEST_WAIT_MS = 10_000;

const canScroll = (element: Element): boolean =>
  element.scrollHeight > element.clientHeight &&
  /auto|scroll/.test(getComputedStyle(element).overflowY);

/** What scrolls in the middle of the page: the screen in front. */
const findScroller = (): Element | undefined =>
  document.elementsFromPoint(innerWidth / 2, innerHeight / 2).find(canScroll);

export const getScrolled = (): number => findScroller()?.scrollTop ?? 0;

/** As soon as the screen is long enough. */
export function scrollAgain(top: number): void {
  const end = performance.now() + LONGEST_WAIT_MS;

  const timer = setInterval(() => {
    const scroller = findScroller();
    const isLongEnough = !!scroller && scroller.scrollHeight - scroller.clientHeight >= top;
    if (isLongEnough) scroller.scrollTop = top;
    if (isLongEnough || performance.now() > end) clearInterval(timer);
  }, LOOK_MS);
}
