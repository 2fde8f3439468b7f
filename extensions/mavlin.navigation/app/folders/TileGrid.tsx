import { connectStyle } from '@mavlin/theme';
import { defaultThemeVariables, GridRow, part, View } from '@mavlin/ui';
import { TILE_GRID } from '../constants';
import { ShortcutTitle } from '../items/ShortcutTitle';
import { NO_TEXT } from './CardList';
import { FolderFrame } from './FolderFrame';
import { FolderItem, inGroupsOf, pictureOf, textOf } from './FolderItem';
import { getScreenSettings, type StyledFolderProps } from './settings';

const COLUMNS = 2;

function TileGridLayout(props: StyledFolderProps) {
  const { shortcut, style, isEmbedded } = props;
  const { itemGutter, itemText = '', textSize, backgroundImagesEnabled, backgroundImage } = getScreenSettings(props);
  const hasNoGutter = itemGutter === 'noGutter';
  const item = { ...part(style, 'item'), marginLeft: hasNoGutter ? 0 : defaultThemeVariables['smallGutter'] };
  const text = textOf(style, textSize);
  return (
    <FolderFrame style={style} backgroundImage={backgroundImage} isEmbedded={isEmbedded}>
      {({ height }) => (
        <View style={{ ...(!isEmbedded && { minHeight: height }), ...part(style, 'page') }} styleName={`${itemGutter}-gutter`}>
          {inGroupsOf(COLUMNS, shortcut?.children ?? []).map((row) => (
            <GridRow key={row[0]?.id} columns={COLUMNS} style={part(style, 'gridRow')}>
              {row.map((child) => (
                <FolderItem
                  key={child.id}
                  shortcut={child}
                  style={item}
                  styleName={`${itemText} ${hasNoGutter ? 'no' : itemGutter}-gutter`}
                  backgroundImageUrl={backgroundImagesEnabled ? pictureOf(child, 'tileGrid') : undefined}
                >
                  {itemText !== NO_TEXT && <ShortcutTitle shortcut={child} style={text} />}
                </FolderItem>
              ))}
            </GridRow>
          ))}
        </View>
      )}
    </FolderFrame>
  );
}

/** Tiles in two columns. */
export const TileGrid = connectStyle(TILE_GRID)(TileGridLayout);
