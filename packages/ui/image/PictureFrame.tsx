import { View, type ImageResizeMode, type ViewProps } from 'react-native';
import type { Styled } from '@mavlin/theme';
import { toolkitStyle, type Kit } from '../toolkitStyle';
import { Picture } from './Picture';
import { packagedSize, type PictureProps } from './source';

export type ImageProps = Styled<ViewProps & Partial<PictureProps> & {
  /** "hero": moves with the page as it scrolls. */
  animationName?: string;
}>;

/** Its size and ground stand before the picture is there, so nothing around it moves. */
export function PictureFrame({ style, source, alt, resizeMode, tintColor, onSize, onLoadStart, onLoadEnd, onError, animationName: _animation, children, ...props }: Kit<ImageProps>) {
  const size = packagedSize(source);
  return (
    <View {...props} style={size ? [size, toolkitStyle(style)] : toolkitStyle(style)}>
      <Picture
        source={source} alt={alt} onSize={onSize} onLoadStart={onLoadStart} onLoadEnd={onLoadEnd} onError={onError}
        resizeMode={resizeMode ?? (style['resizeMode'] as ImageResizeMode | undefined)}
        tintColor={tintColor ?? (style['tintColor'] as string | undefined)}
      />
      {children}
    </View>
  );
}
