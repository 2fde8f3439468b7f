import { connectStyle, type Style } from '@mavlin/theme';
import { Divider, Image, Row, Subtitle, TouchableOpacity, View } from '@mavlin/ui';
import { ext } from '../ext';
import { ItemSubtitle } from './ItemSubtitle';
import type { RowProps } from './rowProps';

/** A row with a small picture beside the texts. */
function PlainCompactListItem<T>({
  item,
  title,
  imageSource,
  subtitle,
  subtitleLeft,
  subtitleRight,
  onPress,
  renderActions,
  style,
}: RowProps<T> & { style?: { container?: Style; imageContainer?: Style; title?: Style } }) {
  return (
    <TouchableOpacity
      role={renderActions && 'link'}
      itemName={title}
      onPress={onPress && (() => onPress(item))}
      style={style?.container}
    >
      <Row>
        <Image source={imageSource} styleName="small placeholder" style={style?.imageContainer} />
        <View styleName="vertical stretch space-between">
          <Subtitle numberOfLines={2} style={style?.title}>
            {title}
          </Subtitle>
          <ItemSubtitle
            subtitle={subtitle}
            subtitleLeft={subtitleLeft}
            subtitleRight={subtitleRight}
            containerStyleName="horizontal space-between"
          />
        </View>
        {renderActions?.(item)}
      </Row>
      <Divider styleName="line" />
    </TouchableOpacity>
  );
}

export const CompactListItem = connectStyle(ext('CompactListItem'))(
  PlainCompactListItem,
) as typeof PlainCompactListItem;
