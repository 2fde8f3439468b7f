import { useEffect, type RefObject } from 'react';
import type { FlatList, ScrollView } from 'react-native';
import { motionTime } from '@mavlin/device';
import { ignoreNextClick } from './ignoreNextClick';

const PAGE_TURN = 0.15;

/** After a drag: on to the next page in its direction, or back. */
function settle(element: HTMLElement, from: number, dragged: number): void {
  const width = element.clientWidth;
  const last = element.scrollWidth - width;
  const turned = Math.abs(dragged) > width * PAGE_TURN ? Math.sign(dragged) : 0;
  const left = Math.max(0, Math.min(last, (Math.round(from / width) + turned) * width));
  // Not `scrollTo`: React Native Web has put its own in that place.
  element.scroll({ left, behavior: motionTime(1) ? 'smooth' : 'instant' });

  // Snapping on the way would undo the rest of it.
  const arrived = () => {
    if (Math.abs(element.scrollLeft - left) > 1) return;
    element.removeEventListener('scroll', arrived);
    element.style.scrollSnapType = '';
  };

  element.addEventListener('scroll', arrived);
  // Behind the last page there is nothing to scroll to.
  arrived();
}

function watch(element: HTMLElement): () => void {
  let start: { x: number; left: number } | null = null;
  let dragged = 0;
  let isPaged: boolean | undefined;

  const down = (event: MouseEvent) => {
    if (event.button !== 0) return;
    // Asked for only now: the browser works out the styles of the whole page for it.
    isPaged ??= getComputedStyle(element).scrollSnapType !== 'none';
    start = { x: event.clientX, left: element.scrollLeft };
  };

  const move = (event: MouseEvent) => {
    if (!start) return;
    const distance = start.x - event.clientX;
    if (!dragged && Math.abs(distance) < 6) return;
    dragged = distance;
    if (isPaged) element.style.scrollSnapType = 'none';
    element.scrollLeft = start.left + distance;
  };

  const up = () => {
    if (start && dragged) {
      ignoreNextClick();
      if (isPaged) settle(element, start.left, dragged);
    }

    start = null;
    dragged = 0;
  };

  // Else the browser would drag a picture's copy or mark texts.
  const refuse = (event: Event) => {
    if (start) event.preventDefault();
  };

  element.addEventListener('mousedown', down);
  element.addEventListener('dragstart', refuse);
  element.addEventListener('selectstart', refuse);
  window.addEventListener('mousemove', move);
  window.addEventListener('mouseup', up);

  return () => {
    element.removeEventListener('mousedown', down);
    element.removeEventListener('dragstart', refuse);
    element.removeEventListener('selectstart', refuse);
    window.removeEventListener('mousemove', move);
    window.removeEventListener('mouseup', up);
  };
}

export function useDragScroll(
  scroller: RefObject<ScrollView | FlatList | null>,
  isOn: boolean,
): void {
  useEffect(() => {
    const element = scroller.current?.getScrollableNode() as HTMLElement | undefined;
    return isOn && element ? watch(element) : undefined;
  }, [isOn, scroller]);
}
