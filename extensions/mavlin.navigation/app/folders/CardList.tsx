import { useMemo } from 'react';
import { connectStyle, type Style } from '@mavlin/theme';
import { View } from '@mavlin/ui';
import { CARD_LIST } from '../constants';
import { FolderFrame } from './FolderFrame';
import { PictureItem } from './PictureItem';
import { sizeOf } from './scaling';
import { getScreenSettings, type StyledFolderProps } from './settings';

type CardStyle = Style & { heights?: Style };

/** Adds the height. The theme gives each named height as a share of the card's width. */
function getCardStyle(item: CardStyle = {}, cardHeight = ''): Style {
  const shareOfWidth = sizeOf(item.heights, cardHeight) || 1;
  return { ...item, aspectRatio: 1 / shareOfWidth };
}

function PlainCardList(props: StyledFolderProps<{ item?: CardStyle }>) {
  const { shortcut, style, isEmbedded } = props;
  const { itemGutter, isFullWidth, cardHeight, backgroundImage } = getScreenSettings(props);
  const cardStyle = useMemo(() => getCardStyle(style.item, cardHeight), [style, cardHeight]);

  return (
    <FolderFrame style={style} backgroundImage={backgroundImage} isEmbedded={isEmbedded}>
      <View
        style={style.page}
        styleName={`${itemGutter}-gutter ${isFullWidth ? 'full-width' : ''}`}
      >
        {shortcut?.children.map((child) => (
          <PictureItem
            key={child.id}
            shortcut={child}
            layout="cardList"
            folder={props}
            style={cardStyle}
          />
        ))}
      </View>
    </FolderFrame>
  );
}

/** A folder as a column of cards, one for each child. */
export const CardList = connectStyle(CARD_LIST)(PlainCardList);
