import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext, type ReactNode } from 'react';
import { View as RNView, type LayoutChangeEvent } from 'react-native';
import { safeAreaInsets } from '@mavlin/theme';
import { Image, nativeStyle, ScrollView, View } from '@mavlin/ui';
import { resolveIconSource } from 'mavlin.theme';
import type { FolderStyle } from './settings';

interface Props {
  style: FolderStyle;
  /** Behind all items. */
  backgroundImage?: string;
  isEmbedded?: boolean;
  /** Scrolls sideways. */
  isHorizontal?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

/**
 * The room that the phone's own line takes from a screen. Above a tab bar it is none: that keeps
 * the line free by itself.
 */
export const useBottomPadding = (): number =>
  useContext(BottomTabBarHeightContext) === undefined ? safeAreaInsets.bottom : 0;

/** What every folder layout stands in: it scrolls what does not fit. */
export function FolderFrame({
  style,
  backgroundImage,
  isEmbedded = false,
  isHorizontal = false,
  onLayout,
  children,
}: Props) {
  const paddingBottom = useBottomPadding();
  const content = isEmbedded ? (
    children
  ) : (
    <ScrollView
      horizontal={isHorizontal}
      showsVerticalScrollIndicator={false}
      style={style.scrollView}
      contentContainerStyle={[nativeStyle(style.scrollViewContentContainer), { paddingBottom }]}
    >
      {children}
    </ScrollView>
  );

  return (
    <RNView
      style={[!isEmbedded && { flex: 1 }, !backgroundImage && nativeStyle(style.ground)]}
      onLayout={onLayout}
    >
      {backgroundImage ? (
        <View style={style.backgroundWrapper}>
          <Image styleName="fill-parent" source={resolveIconSource(backgroundImage)} />
          {content}
        </View>
      ) : (
        content
      )}
    </RNView>
  );
}
