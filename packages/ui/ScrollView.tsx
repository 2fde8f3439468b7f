import { ScrollView as ToolkitScrollView, type ScrollViewProps as ToolkitProps } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { part, toolkitStyle, type Kit } from './toolkitStyle';

export type ScrollViewProps = Styled<Omit<ToolkitProps, 'onScroll'> & {
  /** Gets the vertical offset in points. */
  onScroll?: (offset: number) => void;
}>;

export const ScrollView = connectStyle('mavlin.ui.ScrollView')(({ style, onScroll, contentContainerStyle, ...props }: Kit<ScrollViewProps>) => (
  <ToolkitScrollView
    scrollEventThrottle={16}
    {...props}
    onScroll={onScroll && ((event) => onScroll(event.nativeEvent.contentOffset.y))}
    style={toolkitStyle(style)}
    contentContainerStyle={[toolkitStyle(part(style, 'contentContainer')), contentContainerStyle]}
  />
));
