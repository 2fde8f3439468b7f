import { connectStyle, responsiveHeight, type Style } from '@mavlin/theme';
import { Icon, View } from '@mavlin/ui';
import { LIST } from '../constants';
import { ShortcutIcon } from '../items/ShortcutIcon';
import { ShortcutTitle } from '../items/ShortcutTitle';
import { FolderFrame } from './FolderFrame';
import { FolderItem, getTextStyle } from './FolderItem';
import {
  folderVariants,
  getScreenSettings,
  type FolderProps,
  type StyledFolderProps,
} from './settings';

const variants = (names: string[], props: FolderProps) => {
  const settings = getScreenSettings(props);
  return folderVariants([...names, `in-item-alignment-${settings.inItemAlignment}`], settings);
};

type ListProps = StyledFolderProps<{
  item?: Style;
  iconAndTextContainer?: Style;
  icon?: Style;
  chevronContainer?: Style;
  chevron?: Style;
}>;

function PlainList(props: ListProps) {
  const { shortcut, style, isEmbedded } = props;
  const {
    showText,
    showIcon,
    textSize,
    topOffset = 0,
    listAlignment,
    backgroundImage,
  } = getScreenSettings(props);
  const text = getTextStyle(style, textSize);

  return (
    <FolderFrame style={style} backgroundImage={backgroundImage} isEmbedded={isEmbedded}>
      <View
        styleName={listAlignment}
        style={{ paddingTop: responsiveHeight(topOffset), ...style.page }}
      >
        {shortcut?.children.map((child) => (
          <FolderItem key={child.id} shortcut={child} style={style.item}>
            <View style={style.iconAndTextContainer}>
              {showIcon && <ShortcutIcon shortcut={child} style={style.icon} />}
              {showText && <ShortcutTitle shortcut={child} style={text} />}
            </View>
            <View style={style.chevronContainer}>
              <Icon name="right-arrow" style={style.chevron} />
            </View>
          </FolderItem>
        ))}
      </View>
    </FolderFrame>
  );
}

/** A folder as a list, with a row for each child. */
export const List = connectStyle<FolderProps>(LIST, {}, variants)(PlainList);
