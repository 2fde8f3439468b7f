import {
  ScrollView as RNScrollView,
  StyleSheet,
  type ScrollViewProps as RNScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { connectStyle, type Style, type Styled } from '@mavlin/theme';
import { keyboardScrollProps } from './scroll/keyboardScrollProps';
import { useScrollDriverUpdates } from './scroll/useScrollDriverUpdates';
import { nativeStyle, type KitProps } from './nativeStyle';

export type ScrollViewProps = Styled<
  Omit<RNScrollViewProps, 'onScroll'> & {
    /** Gets the vertical offset in points. */
    onScroll?: (offset: number) => void;
  }
>;

/**
 * The padding that keeps the end of a page clear of a floating button also keeps a focused element
 * from being scrolled under that button. Only browsers know this style.
 */
const getScrollPadding = (content: StyleProp<ViewStyle>): object => ({
  scrollPaddingBottom: StyleSheet.flatten(content)?.paddingBottom,
});

function PlainScrollView({
  style,
  onScroll,
  contentContainerStyle,
  ...props
}: KitProps<ScrollViewProps, { contentContainer?: Style }>) {
  const drive = useScrollDriverUpdates(!props.horizontal);
  return (
    <RNScrollView
      // Focusable, so that the keyboard can scroll it from the beginning. The first link of a page
      // may stand at its end.
      tabIndex={props.horizontal ? undefined : 0}
      scrollEventThrottle={16}
      {...keyboardScrollProps}
      {...props}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        drive(contentOffset.y);
        onScroll?.(contentOffset.y);
      }}
      style={[nativeStyle(style), getScrollPadding(contentContainerStyle)]}
      contentContainerStyle={[nativeStyle(style.contentContainer), contentContainerStyle]}
    />
  );
}

export const ScrollView = connectStyle('mavlin.ui.ScrollView')(PlainScrollView);
