import type { ReactNode } from 'react';
import { View as ToolkitView, type LayoutChangeEvent } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '@mavlin/core';
import { HOME_INDICATOR_PADDING, type Style } from '@mavlin/theme';
import { Image, part, ScrollView, toolkitStyle, View } from '@mavlin/ui';
import { resolveIconSource } from 'mavlin.theme';
import { isTabBarNavigation } from '../state';

interface Props {
  style: Style;
  /** Behind all items. */
  backgroundImage?: string;
  isEmbedded?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

/** The room that the phone's own line takes from a folder. The tab bar keeps it free by itself. */
export const useBottomPadding = (): number => (useSelector((state: AppState) => isTabBarNavigation(state)) ? 0 : HOME_INDICATOR_PADDING);

/** What every folder layout stands in: it scrolls what does not fit. */
export function FolderFrame({ style, backgroundImage, isEmbedded = false, onLayout, children }: Props) {
  const paddingBottom = useBottomPadding();
  const content = isEmbedded ? children : (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={part(style, 'scrollView')}
      contentContainerStyle={[toolkitStyle(part(style, 'scrollViewContentContainer')), { paddingBottom }]}
    >
      {children}
    </ScrollView>
  );
  return (
    <ToolkitView style={isEmbedded ? undefined : { flex: 1 }} onLayout={onLayout}>
      {backgroundImage ? <View style={part(style, 'backgroundWrapper')}><Image styleName="fill-parent" source={resolveIconSource(backgroundImage)} />{content}</View> : content}
    </ToolkitView>
  );
}
