import { StyleSheet, type ViewProps } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { LinearGradient } from './LinearGradient';
import { Moving } from './Moving';
import { nativeStyle, type KitProps } from './nativeStyle';

export type TileProps = Styled<
  ViewProps & {
    /** "hero": moves with the page as it scrolls. */
    animationName?: string;
  }
>;

/** It lies over the whole tile, or where `top` and `bottom` say. */
interface Veil {
  colors?: readonly string[];
  locations?: readonly number[];
  top?: number;
  bottom?: `${number}%`;
}

function PlainTile({
  style,
  animationName,
  children,
  ...props
}: KitProps<TileProps, { veil?: Veil }>) {
  const { colors, locations, ...place } = style.veil ?? {};
  return (
    <Moving {...props} name={animationName} rule={style} style={nativeStyle(style)}>
      {colors && (
        <LinearGradient
          colors={colors}
          locations={locations}
          style={[StyleSheet.absoluteFill, place]}
        />
      )}
      {children}
    </Moving>
  );
}

/**
 * A block of texts, often over a picture: then a veil between the two keeps the letters readable.
 */
export const Tile = connectStyle('mavlin.ui.Tile')(PlainTile);
