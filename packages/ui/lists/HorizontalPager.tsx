import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { motionTime, windowSize } from '@mavlin/device';
import { connectStyle, type Styled } from '@mavlin/theme';
import { useDragScroll } from '../scroll/useDragScroll';
import { nativeStyle, type KitProps } from '../nativeStyle';

export interface HorizontalPagerProps<T> {
  data: readonly T[];
  renderPage: (item: T, index: number) => ReactNode;
  selectedIndex?: number;
  /** Called with the page that the user has come to. */
  onIndexSelected?: (index: number) => void;
  /** Rendered over all pages. */
  renderOverlay?: (data: readonly T[], activeIndex: number) => ReactNode;
  /** How many pages on each side of the shown one are kept ready. */
  surroundingPages?: number;
  bounces?: boolean;
  scrollEnabled?: boolean;
  'aria-label'?: string;
}

function PlainHorizontalPager<T>({
  style,
  data,
  renderPage,
  selectedIndex = 0,
  onIndexSelected,
  renderOverlay,
  surroundingPages = 1,
  ...scroll
}: KitProps<HorizontalPagerProps<T>>) {
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(windowSize.width);
  const [active, setActive] = useState(selectedIndex);
  const place = useRef({ index: selectedIndex, width: 0 });
  // With another one a phone goes there at once, away from under the finger that turns the page.
  const [start] = useState({ x: selectedIndex * width, y: 0 });
  useDragScroll(scroller, scroll.scrollEnabled !== false);

  // Goes to the page that the caller names, and stays on its page when the pages get another width.
  useEffect(() => {
    const isTurned = place.current.width === width;
    if (isTurned && place.current.index === selectedIndex) return;
    const index = isTurned ? selectedIndex : place.current.index;
    place.current = { index, width };
    // The first page stands where it should, whatever its width.
    if (isTurned || index) {
      scroller.current?.scrollTo({ x: index * width, animated: isTurned && !!motionTime(1) });
    }
  }, [selectedIndex, width]);

  const scrolled = (offset: number) => {
    const index = Math.min(data.length - 1, Math.max(0, Math.round(offset / width)));
    if (index === active) return;
    place.current.index = index;
    setActive(index);
    onIndexSelected?.(index);
  };

  return (
    <View style={nativeStyle(style)} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      <ScrollView
        // A single page can't be turned.
        {...(data.length > 1 && { role: 'group', tabIndex: 0 })}
        {...scroll}
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={start}
        onScroll={({ nativeEvent }) => scrolled(nativeEvent.contentOffset.x)}
      >
        {/* The browser puts each page into a column of its own, which it has to fill. */}
        {data.map((item, index) => (
          <View key={index} style={{ width, flexGrow: 1 }}>
            {Math.abs(index - active) <= surroundingPages && renderPage(item, index)}
          </View>
        ))}
      </ScrollView>
      {renderOverlay?.(data, active)}
    </View>
  );
}

/** Pages side by side, one seen at a time: turned by finger, mouse and keyboard. */
export const HorizontalPager = connectStyle('mavlin.ui.HorizontalPager')(PlainHorizontalPager) as <
  T,
>(
  props: Styled<HorizontalPagerProps<T>>,
) => ReactNode;
