import { connectStyle, type Style } from '@mavlin/theme';
import { part, View } from '@mavlin/ui';
import { CARD_LIST } from '../constants';
import { ShortcutTitle } from '../items/ShortcutTitle';
import { FolderFrame } from './FolderFrame';
import { FolderItem, pictureOf, textOf } from './FolderItem';
import { sizeOf } from './scaling';
import { getScreenSettings, type StyledFolderProps } from './settings';

export const NO_TEXT = 'noText';

function CardListLayout(props: StyledFolderProps) {
  const { shortcut, style, isEmbedded } = props;
  const { itemGutter, itemText = '', isFullWidth, cardHeight = '', textSize, backgroundImagesEnabled, backgroundImage } = getScreenSettings(props);
  const { heights, ...item } = part(style, 'item');
  const text = textOf(style, textSize);
  return (
    <FolderFrame style={style} backgroundImage={backgroundImage} isEmbedded={isEmbedded}>
      {({ width, height }) => {
        const size: Style = { width, height: width * (sizeOf(heights, cardHeight) || 1) };
        return (
          <View style={{ ...(!isEmbedded && { minHeight: height }), ...part(style, 'page') }} styleName={`${itemGutter}-gutter ${isFullWidth ? 'full-width' : ''}`}>
            {shortcut?.children.map((child) => (
              <FolderItem
                key={child.id}
                shortcut={child}
                style={{ ...item, height: size['height'], backgroundImage: size }}
                styleName={`${itemText} ${itemGutter}-gutter`}
                backgroundImageUrl={backgroundImagesEnabled ? pictureOf(child, 'cardList') : undefined}
              >
                {itemText !== NO_TEXT && <ShortcutTitle shortcut={child} style={text} />}
              </FolderItem>
            ))}
          </View>
        );
      }}
    </FolderFrame>
  );
}

/** One card for each child, across the whole width. */
export const CardList = connectStyle(CARD_LIST)(CardListLayout);
