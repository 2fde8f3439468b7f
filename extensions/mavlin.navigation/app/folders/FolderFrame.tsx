import { useState, type ReactNode } from 'react';
import { View as ToolkitView, type LayoutChangeEvent } from 'react-native';
import type { Size } from '@mavlin/device';
import type { Style } from '@mavlin/theme';
import { Image, part, ScrollView, toolkitStyle, View, type ScrollViewProps } from '@mavlin/ui';
import { resolveIconSource } from 'mavlin.theme';

interface Props extends Omit<ScrollViewProps, 'children' | 'style'> {
  style: Style;
  backgroundImage?: string;
  isEmbedded?: boolean;
  /** Draws the items once the room for them is known. */
  children: (size: Size) => ReactNode;
}

/** What every folder layout stands in: it measures the room, and scrolls what does not fit. */
export function FolderFrame({ style, backgroundImage, isEmbedded = false, children, ...scroll }: Props) {
  const [size, setSize] = useState<Size>();
  const measure = ({ nativeEvent: { layout: { width, height } } }: LayoutChangeEvent) => {
    // The height of an embedded layout follows from its own content.
    setSize((now) => (now?.width === width && (isEmbedded || now.height === height) ? now : { width, height }));
  };
  const items = size && children(size);
  const content = isEmbedded ? items : (
    <ScrollView showsVerticalScrollIndicator={false} {...scroll} style={part(style, 'scrollView')} contentContainerStyle={[toolkitStyle(part(style, 'scrollViewContentContainer')), scroll.contentContainerStyle]}>
      {items}
    </ScrollView>
  );
  return (
    <ToolkitView style={isEmbedded ? undefined : { flex: 1 }} onLayout={measure}>
      {backgroundImage ? <View style={part(style, 'backgroundWrapper')}><Image styleName="fill-parent" source={resolveIconSource(backgroundImage)} />{content}</View> : content}
    </ToolkitView>
  );
}
