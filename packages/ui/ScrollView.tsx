import {
  ScrollView as RNScrollView,
  StyleSheet,
  type ScrollViewProps as RNScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { connectStyle, type Style, type Styled } from '@mavlin/theme';
import { keyboardManners } from './scroll/keyboardManners';
import { useScrollDriving } from './scroll/useScrollDriving';
import { nativeStyle, type KitProps } from './nativeStyle';

export type ScrollViewProps = Styled<
  Omit<RNScrollViewProps, 'onScroll'> & {
    /** Gets the vertical offset in points. */
    onScroll?: (offset: number) => void;
  }
>;

/**
 * What keeps the end of a page free of a button that lies over it also keeps the focus from going
 * under that. Only browsers know it.
 */
const keepFocusAbove = (content: StyleProp<ViewStyle>): object => ({
  scrollPaddingBottom: StyleSheet.flatten(content)?.paddingBottom,
});

function PlainScrollView({
  style,
  onScroll,
  contentContainerStyle,
  ...props
}: KitProps<ScrollViewProps, { contentContainer?: Style }>) {
  const drive = useScrollDriving(!props.horizontal);
  return (
    <RNScrollView
      // So that a page can be read by keyboard from its beginning, though its first link may stand
      // at the end.
      tabIndex={props.horizontal ? undefined : 0}
      scrollEventThrottle={16}
      {...keyboardManners}
      {...props}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        drive(contentOffset.y);
        onScroll?.(contentOffset.y);
      }}
      style={[nativeStyle(style), keepFocusAbove(contentContainerStyle)]}
      contentContainerStyle={[nativeStyle(style.contentContainer), contentContainerStyle]}
    />
  );
}

export const ScrollView = connectStyle('mavlin.ui.ScrollView')(PlainScrollView);
