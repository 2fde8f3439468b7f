import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext, type ReactNode } from 'react';
import { View as RNView, type LayoutChangeEvent } from 'react-native';
import { safeAreaInsets } from '@mavlin/theme';
import { Image, nativeStyle, ScrollView, View } from '@mavlin/ui';
import { resolveIconSource } from 'mavlin.theme';
import type { FolderStyle } from './settings';

interface Props {
  style: FolderStyle;
  /** The URL of a picture behind all items. */
  backgroundImage?: string;
  isEmbedded?: boolean;
  /** Whether the folder scrolls sideways. */
  isHorizontal?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

/**
 * The padding that keeps the end of a screen clear of the phone's home indicator. It is 0 above a
 * tab bar, which has this padding itself.
 */
export const useBottomPadding = (): number =>
  useContext(BottomTabBarHeightContext) === undefined ? safeAreaInsets.bottom : 0;

/** The frame of all folder layouts: the background, and a scroll view around the items. */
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
