import type { ReactNode } from 'react';
import { connectStyle, type Style } from '@mavlin/theme';
import { Divider, ImageBackground, Text, Tile, Title, TouchableOpacity, View } from '@mavlin/ui';
import { ext } from '../ext';
import { imageSource } from '../services/imageSource';

export interface GridRowItemProps {
  id: string;
  title: string;
  imageUrl?: string;
  subtitle?: string;
  numberOfLines?: number;
  onPress?: (id: string) => void;
  renderActions?: (id: string) => ReactNode;
  style?: {
    container?: Style;
    imageContainer?: Style;
    image?: Style;
    textContainer?: Style;
    title?: Style;
    subtitle?: Style;
  };
}

interface Kind {
  name: string;
  numberOfLines: number;
  styleName?: string;
  frameActions?: (actions: ReactNode) => ReactNode;
}

/**
 * Creates a component for the items of the 1-2-2 grid. The theme gives each kind its size, by
 * `name`.
 */
function createGridRowItem({
  name,
  numberOfLines: defaultLines,
  styleName,
  frameActions = (actions) => actions,
}: Kind) {
  function Item({
    id,
    title,
    imageUrl,
    subtitle = '',
    numberOfLines = defaultLines,
    onPress,
    renderActions,
    style,
  }: GridRowItemProps) {
    return (
      <TouchableOpacity
        role={renderActions && 'link'}
        itemName={title}
        onPress={onPress && (() => onPress(id))}
        styleName={styleName}
        style={style?.container}
      >
        <ImageBackground
          source={imageSource(imageUrl)}
          styleName="placeholder"
          style={[style?.imageContainer, style?.image]}
        >
          {renderActions && frameActions(<View styleName="actions">{renderActions(id)}</View>)}
        </ImageBackground>
        <View style={style?.textContainer}>
          <Title numberOfLines={1} style={style?.title}>
            {title}
          </Title>
          <Text numberOfLines={numberOfLines} style={style?.subtitle}>
            {subtitle}
          </Text>
        </View>
        <Divider styleName="line" />
      </TouchableOpacity>
    );
  }

  return connectStyle(ext(name))(Item);
}

export const FeaturedGridRowItemView = createGridRowItem({
  name: 'FeaturedGridRowItemView',
  numberOfLines: 2,
  styleName: 'flexible',
  frameActions: (actions) => <Tile>{actions}</Tile>,
});

export const FullGridRowItemView = createGridRowItem({
  name: 'FullGridRowItemView',
  numberOfLines: 2,
});

export const HalfGridRowItemView = createGridRowItem({
  name: 'HalfGridRowItemView',
  numberOfLines: 3,
});
