import { connectStyle } from '@mavlin/theme';
import { part, View } from '@mavlin/ui';
import { CARD_LIST } from '../constants';
import { FolderFrame } from './FolderFrame';
import { PictureItem } from './PictureItem';
import { getScreenSettings, type StyledFolderProps } from './settings';

function CardListLayout(props: StyledFolderProps) {
  const { shortcut, style, isEmbedded } = props;
  const { itemGutter, isFullWidth, backgroundImage } = getScreenSettings(props);
  return (
    <FolderFrame style={style} backgroundImage={backgroundImage} isEmbedded={isEmbedded}>
      <View
        style={part(style, 'page')}
        styleName={`${itemGutter}-gutter ${isFullWidth ? 'full-width' : ''}`}
      >
        {shortcut?.children.map((child) => (
          <PictureItem key={child.id} shortcut={child} layout="cardList" folder={props} />
        ))}
      </View>
    </FolderFrame>
  );
}

/** One card for each child, across the whole width. */
export const CardList = connectStyle(CARD_LIST)(CardListLayout);
