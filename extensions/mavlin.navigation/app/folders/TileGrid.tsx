import { connectStyle, type Style } from '@mavlin/theme';
import { GridRow, View } from '@mavlin/ui';
import { TILE_GRID } from '../constants';
import { FolderFrame } from './FolderFrame';
import { PictureItem } from './PictureItem';
import { getScreenSettings, type StyledFolderProps } from './settings';

const COLUMNS = 2;

function PlainTileGrid(props: StyledFolderProps<{ gridRow?: Style; item?: Style }>) {
  const { shortcut, style, isEmbedded } = props;
  const { itemGutter, backgroundImage } = getScreenSettings(props);
  return (
    <FolderFrame style={style} backgroundImage={backgroundImage} isEmbedded={isEmbedded}>
      <View style={style.page} styleName={`${itemGutter}-gutter`}>
        {GridRow.groupByRows(shortcut?.children ?? [], COLUMNS).map((row) => (
          <GridRow key={row[0]?.id} columns={COLUMNS} style={style.gridRow}>
            {row.map((child) => (
              <PictureItem
                key={child.id}
                shortcut={child}
                layout="tileGrid"
                folder={props}
                style={style.item}
              />
            ))}
          </GridRow>
        ))}
      </View>
    </FolderFrame>
  );
}

/** A folder as tiles in two columns. */
export const TileGrid = connectStyle(TILE_GRID)(PlainTileGrid);
