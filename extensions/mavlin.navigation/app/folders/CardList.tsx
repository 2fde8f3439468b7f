import { useMemo } from 'react';
import { connectStyle, type Style } from '@mavlin/theme';
import { View } from '@mavlin/ui';
import { CARD_LIST } from '../constants';
import { FolderFrame } from './FolderFrame';
import { PictureItem } from './PictureItem';
import { sizeOf } from './scaling';
import { getScreenSettings, type StyledFolderProps } from './settings';

type CardStyle = Style & { heights?: Style };

/** The theme names the heights that a card can have, each as a share of its width. */
function cardOf(item: CardStyle = {}, cardHeight = ''): Style {
  const share = sizeOf(item.heights, cardHeight) || 1;
  return { ...item, aspectRatio: 1 / share };
}

function PlainCardList(props: StyledFolderProps<{ item?: CardStyle }>) {
  const { shortcut, style, isEmbedded } = props;
  const { itemGutter, isFullWidth, cardHeight, backgroundImage } = getScreenSettings(props);
  const card = useMemo(() => cardOf(style.item, cardHeight), [style, cardHeight]);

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
            style={card}
          />
        ))}
      </View>
    </FolderFrame>
  );
}

/** One card for each child, across the whole width. */
export const CardList = connectStyle(CARD_LIST)(PlainCardList);
