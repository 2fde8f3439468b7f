import type { ReactNode } from 'react';
import { connectStyle, type Style } from '@mavlin/theme';
import { ImageBackground, Overlay, Row, Tile, Title, TouchableOpacity, View } from '@mavlin/ui';
import { ext } from '../ext';
import { ItemSubtitle } from './ItemSubtitle';
import type { RowProps } from './rowProps';

export interface OverlayProps {
  /** Whether there is an overlay on the picture, such as a play icon. */
  hasOverlay?: boolean;
  overlayStyleName?: string;
  renderOverlayChild?: () => ReactNode;
}

interface LargeListItemProps<T> extends RowProps<T>, OverlayProps {
  numberOfLines?: number;
  style?: { mainContainer?: Style; imageContainer?: Style; row?: Style };
}

/** A row with a wide picture above the texts. */
function PlainLargeListItem<T>({
  item,
  title,
  imageSource,
  subtitle,
  subtitleLeft,
  subtitleRight,
  onPress,
  renderActions,
  style,
  hasOverlay = false,
  overlayStyleName = '',
  renderOverlayChild,
  numberOfLines = 2,
}: LargeListItemProps<T>) {
  return (
    <TouchableOpacity
      role={renderActions && 'link'}
      itemName={title}
      onPress={onPress && (() => onPress(item))}
      style={style?.mainContainer}
    >
      <Tile>
        <ImageBackground
          source={imageSource}
          styleName="large-wide placeholder"
          style={style?.imageContainer}
        >
          {hasOverlay && <Overlay styleName={overlayStyleName}>{renderOverlayChild?.()}</Overlay>}
        </ImageBackground>
        <Row style={style?.row}>
          <View styleName="vertical flexible">
            <Title numberOfLines={numberOfLines}>{title}</Title>
            <ItemSubtitle
              subtitle={subtitle}
              subtitleLeft={subtitleLeft}
              subtitleRight={subtitleRight}
              containerStyleName="horizontal space-between"
            />
          </View>
          {renderActions?.(item)}
        </Row>
      </Tile>
    </TouchableOpacity>
  );
}

export const LargeListItem = connectStyle(ext('LargeListItem'))(
  PlainLargeListItem,
) as typeof PlainLargeListItem;
