import { withSubNavigationScreen } from '../wrappers/withSubNavigationScreen';
import { CardList as CardListLayout } from './CardList';
import { IconGrid as IconGridLayout } from './IconGrid';
import { List as ListLayout } from './List';
import { TileGrid as TileGridLayout } from './TileGrid';

export { None } from './None';

export const IconGrid = withSubNavigationScreen(IconGridLayout);
export const List = withSubNavigationScreen(ListLayout);
export const CardList = withSubNavigationScreen(CardListLayout);
export const TileGrid = withSubNavigationScreen(TileGridLayout);
