import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import { safeAreaInsets, type Style } from '@mavlin/theme';
import { LinearGradient, nativeStyle } from '@mavlin/ui';
import type { NavigationSettings } from '../state';

interface Props {
  style?: Style & { gradient?: Gradient };
  settings?: Partial<NavigationSettings>;
  /** Shows the picture also where the settings keep it for the first screen. */
  alwaysShow?: boolean;
}

/** Its colours, where they stand, and how their layer looks. */
interface Gradient extends Style {
  colors?: readonly string[];
  locations?: readonly number[];
}

const { absoluteFill } = StyleSheet;

/**
 * What lies behind the header's title: a colour or a picture, and above it a gradient if the style
 * has one.
 */
export function HeaderBackground({ style, settings = {}, alwaysShow = false }: Props) {
  const {
    backgroundImage,
    withNotchBackgroundImage,
    backgroundImageEnabledFirstScreen,
    fitContainer,
  } = settings;
  const picture = (safeAreaInsets.top > 0 && withNotchBackgroundImage) || backgroundImage;
  if (!style && !picture) return null;
  const own = nativeStyle<ViewStyle>(style);
  const { colors, locations, ...layer } = style?.gradient ?? {};
  const hasPicture = !!picture && (alwaysShow || !backgroundImageEnabledFirstScreen);

  return (
    <>
      {hasPicture ? (
        <Animated.Image
          source={{ uri: picture }}
          resizeMode={fitContainer ? 'cover' : 'contain'}
          style={[absoluteFill, styles.back, own as object]}
        />
      ) : (
        <Animated.View style={[absoluteFill, styles.back, own]} />
      )}
      {colors && (
        <Animated.View style={[absoluteFill, styles.front, layer as ViewStyle]}>
          <LinearGradient colors={colors} locations={locations} style={absoluteFill} />
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ back: { zIndex: 5 }, front: { zIndex: 10 } });
