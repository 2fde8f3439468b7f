import { StyleSheet, View, type ViewProps } from 'react-native';
import type { Styled } from '@mavlin/theme';
import { ScrollAnimatedView } from '../ScrollAnimatedView';
import { nativeStyle, type KitProps } from '../nativeStyle';
import { Picture } from './Picture';
import { packagedSize, type PictureProps } from './source';

export type ImageProps = Styled<
  ViewProps &
    Partial<PictureProps> & {
      /** With "hero" the picture is animated within its frame as the page scrolls. */
      animationName?: string;
    }
>;

/** Has its size and background before the picture is loaded, so that the layout doesn't jump. */
export function PictureFrame({
  style,
  source,
  alt,
  resizeMode,
  tintColor,
  onSize,
  onError,
  animationName,
  children,
  ...props
}: KitProps<ImageProps>) {
  const size = packagedSize(source);
  const picture = (
    <Picture
      source={source}
      alt={alt}
      onSize={onSize}
      onError={onError}
      resizeMode={resizeMode ?? style.resizeMode}
      tintColor={tintColor ?? style.tintColor}
    />
  );

  return (
    <View {...props} style={size ? [size, nativeStyle(style)] : nativeStyle(style)}>
      {animationName ? (
        <ScrollAnimatedView name={animationName} rule={style} style={StyleSheet.absoluteFill}>
          {picture}
        </ScrollAnimatedView>
      ) : (
        picture
      )}
      {children}
    </View>
  );
}
