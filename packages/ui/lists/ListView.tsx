import { memo, useCallback, type ReactElement, type ReactNode, type Ref } from 'react';
import { FlatList, View, type ColorValue, type FlatListProps, type ListRenderItem } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { useDragScroll } from '../scroll/useDragScroll';
import { useScrollDriving } from '../scroll/useScrollDriving';
import { Spinner } from '../Spinner';
import { part, toolkitStyle, type Kit } from '../toolkitStyle';
import { EmptyList } from './EmptyList';
import { RefreshControl } from './RefreshControl';
import { useColumns } from './useColumns';
import { useListHandle, type ListHandle } from './useListHandle';
import { useLoadMore } from './useLoadMore';
import { useRefresh } from './useRefresh';

type ToolkitListProps = Pick<
  FlatListProps<unknown>,
  'horizontal' | 'bounces' | 'inverted' | 'stickyHeaderIndices' | 'onEndReachedThreshold' | 'showsVerticalScrollIndicator' |
  'showsHorizontalScrollIndicator' | 'keyboardShouldPersistTaps' | 'keyboardDismissMode' | 'testID' | 'aria-label'
>;

export interface ListViewProps<T> extends ToolkitListProps {
  data: readonly T[];
  /** So many items stand side by side; a featured one has a row for itself. */
  columns?: number;
  /** Called again for an item only when it, this function or `extraData` has changed. `rowId` is its place: "0", "1" and so on. */
  renderRow: (item: T, sectionId: string, rowId: string) => ReactNode;
  /** What else the rows show. */
  extraData?: unknown;
  /** Default: the item's `id`, else its place. */
  keyExtractor?: (item: T, place: number) => string;
  /** Items that follow each other with the same section id stand under one header. */
  getSectionId?: (item: T) => string | undefined;
  renderSectionHeader?: (sectionId: string) => ReactNode;
  /** Whether the first item is drawn by `renderFeaturedItem`. */
  hasFeaturedItem?: boolean;
  renderFeaturedItem?: (item: T) => ReactNode;
  loading?: boolean;
  /** Called when the user pulls the list down. */
  onRefresh?: () => void;
  /** Called once for each page, when its end comes near. */
  onLoadMore?: () => void;
  /** At least so many rows are drawn at once at first; a screenful always is. */
  initialListSize?: number;
  /** How many rows are drawn together afterwards. */
  pageSize?: number;
  renderHeader?: () => ReactNode;
  renderFooter?: () => ReactNode;
  /** Said in place of rows when there are none and none are on their way. */
  emptyListTitle?: string;
  emptyListMessage?: string;
  /** Gets the offset in points, along the list's direction. */
  onScroll?: (offset: number) => void;
}

interface RowProps<T> { item: T; sectionId: string; rowId: string; draw: ListViewProps<T>['renderRow']; extraData: unknown }

const Row = memo(({ item, sectionId, rowId, draw }: RowProps<unknown>) => draw(item, sectionId, rowId));
Row.displayName = 'Row';

const idOf = (item: unknown, place: number): string => String((item as { id?: unknown } | null)?.id ?? place);

const SCREENFUL = 10;
/** How many screens are drawn, with the one that is seen in their middle. More only cost memory: a fast swipe finds no gap with these. */
const SCREENS = 4;

function PlainListView<T>(props: Kit<ListViewProps<T>> & { ref?: Ref<ListHandle> }) {
  const {
    ref, style, data, columns = 1, renderRow, extraData, keyExtractor = idOf, getSectionId, renderSectionHeader, hasFeaturedItem = false, renderFeaturedItem,
    loading = false, onRefresh, onLoadMore, initialListSize = 0, pageSize, renderHeader, renderFooter, emptyListTitle, emptyListMessage, onScroll,
    ...toolkitProps
  } = useColumns<T, typeof props>(props);
  const horizontal = !!toolkitProps.horizontal;
  const { list, onScrollToIndexFailed } = useListHandle<T>(ref);
  const { refreshing, refresh } = useRefresh(loading, onRefresh);
  const { endReached, scrolled } = useLoadMore(data.length, loading, onLoadMore);
  const drive = useScrollDriving(!horizontal);
  useDragScroll(list, horizontal);

  const renderItem: ListRenderItem<T> = useCallback(({ item, index }) => {
    if (index === 0 && hasFeaturedItem && renderFeaturedItem) return <>{renderFeaturedItem(item)}</>;
    const sectionId = getSectionId?.(item) ?? '';
    const before = index > (hasFeaturedItem ? 1 : 0) ? data[index - 1] : undefined;
    const isFirst = !!sectionId && (before === undefined || getSectionId?.(before) !== sectionId);
    return (
      <>
        {isFirst && renderSectionHeader?.(sectionId)}
        <Row item={item} sectionId={sectionId} rowId={String(index)} draw={renderRow as RowProps<unknown>['draw']} extraData={extraData} />
      </>
    );
  }, [data, extraData, getSectionId, hasFeaturedItem, renderFeaturedItem, renderRow, renderSectionHeader]);

  const spinner = loading && !refreshing && <Spinner style={part(style, 'loadMoreSpinner')} />;
  return (
    <FlatList
      {...toolkitProps}
      ref={list}
      data={data}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      initialNumToRender={Math.max(initialListSize, SCREENFUL)}
      maxToRenderPerBatch={pageSize}
      windowSize={SCREENS}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor={part(style, 'refreshControl')['color'] as ColorValue | undefined} />}
      onEndReached={endReached}
      onScrollToIndexFailed={onScrollToIndexFailed}
      ListHeaderComponent={<>{renderHeader?.()}</>}
      ListFooterComponent={<>{spinner}{renderFooter?.()}</>}
      // The toolkit lays styles of its own over this element, which therefore is a plain view.
      ListEmptyComponent={loading ? null : <View><EmptyList style={part(style, 'empty')} title={emptyListTitle} message={emptyListMessage} /></View>}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        const { x, y } = nativeEvent.contentOffset;
        drive(y);
        scrolled(nativeEvent);
        onScroll?.(horizontal ? x : y);
      }}
      style={toolkitStyle(part(style, 'list'))}
      contentContainerStyle={toolkitStyle(part(style, columns > 1 ? 'gridContent' : 'listContent'))}
    />
  );
}

/** The one list of the app. It draws only the rows near the part that is seen. */
export const ListView = connectStyle('mavlin.ui.ListView')(PlainListView) as <T>(props: Omit<Styled<ListViewProps<T>>, 'ref'> & { ref?: Ref<ListHandle> }) => ReactElement;
