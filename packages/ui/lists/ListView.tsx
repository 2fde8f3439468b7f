import { memo, useCallback, type ReactElement, type ReactNode, type Ref } from 'react';
import { FlatList, type FlatListProps, type ListRenderItem } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { EmptyStateView } from '../EmptyStateView';
import { useScrollDriving } from '../scroll/useScrollDriving';
import { Spinner } from '../Spinner';
import { part, toolkitStyle, type Kit } from '../toolkitStyle';

type ToolkitListProps = Pick<
  FlatListProps<unknown>,
  'horizontal' | 'bounces' | 'extraData' | 'stickyHeaderIndices' | 'showsVerticalScrollIndicator' | 'showsHorizontalScrollIndicator' | 'onEndReachedThreshold' |
  'keyboardShouldPersistTaps' | 'keyboardDismissMode' | 'inverted' | 'testID' | 'aria-label'
>;

/** What a `ref` on a list can do. */
export interface ListHandle {
  scrollToIndex(place: { index: number; animated?: boolean; viewOffset?: number; viewPosition?: number }): void;
  scrollToOffset(place: { offset: number; animated?: boolean }): void;
  scrollToEnd(how?: { animated?: boolean }): void;
}

export interface ListViewProps<T> extends ToolkitListProps {
  data: readonly T[];
  /** Called again for the same item only when it, the function or `extraData` changes. `rowId` is the place in the list: "0", "1" … */
  renderRow: (item: T, sectionId: string, rowId: string) => ReactNode;
  keyExtractor?: (item: T, place: number) => string;
  /** Items that follow each other with the same section id stand under one header. */
  getSectionId?: (item: T) => string | undefined;
  renderSectionHeader?: (sectionId: string) => ReactNode;
  hasFeaturedItem?: boolean;
  /** Draws the first item when `hasFeaturedItem` is set. */
  renderFeaturedItem?: (item: T) => ReactNode;
  loading?: boolean;
  /** Called when the user pulls the list down. */
  onRefresh?: () => void;
  /** Called once for each page, when its end comes near. */
  onLoadMore?: () => void;
  /** How many rows are drawn at once at first. */
  initialListSize?: number;
  /** How many rows are drawn together afterwards. */
  pageSize?: number;
  renderHeader?: () => ReactNode;
  renderFooter?: () => ReactNode;
  /** Shown in place of rows when there are none. Without both nothing is. */
  emptyListTitle?: string;
  emptyListMessage?: string;
  /** Gets the offset in points along the list's direction. */
  onScroll?: (offset: number) => void;
  ref?: Ref<ListHandle>;
}

interface RowProps<T> { item: T; sectionId: string; rowId: string; draw: ListViewProps<T>['renderRow']; extraData: unknown }

const Row = memo(function Row({ item, sectionId, rowId, draw }: RowProps<unknown>) {
  return <>{draw(item, sectionId, rowId)}</>;
});

const idOf = (item: unknown, place: number): string => {
  const { id } = (item ?? {}) as { id?: unknown };
  return id === undefined ? String(place) : String(id);
};

function PlainListView<T>(props: Kit<Omit<ListViewProps<T>, 'ref'>> & { ref?: Ref<FlatList<T>> }) {
  const {
    style, data, renderRow, keyExtractor = idOf, getSectionId, renderSectionHeader, hasFeaturedItem, renderFeaturedItem, loading = false,
    onRefresh, onLoadMore, initialListSize, pageSize, renderHeader, renderFooter, emptyListTitle, emptyListMessage, onScroll, ...list
  } = props;
  const drive = useScrollDriving(!list.horizontal);
  const { extraData } = list;
  const renderItem: ListRenderItem<T> = useCallback(({ item, index }) => {
    if (index === 0 && hasFeaturedItem && renderFeaturedItem) return <>{renderFeaturedItem(item)}</>;
    const sectionId = getSectionId?.(item) ?? '';
    const before = data[index - 1];
    const isFirst = !!sectionId && (before === undefined || getSectionId?.(before) !== sectionId);
    return (
      <>
        {isFirst && renderSectionHeader?.(sectionId)}
        <Row item={item} sectionId={sectionId} rowId={String(index)} draw={renderRow as RowProps<unknown>['draw']} extraData={extraData} />
      </>
    );
  }, [data, extraData, getSectionId, hasFeaturedItem, renderFeaturedItem, renderRow, renderSectionHeader]);
  const hasEmptyState = !loading && !!(emptyListTitle || emptyListMessage);

  return (
    <FlatList
      {...list}
      data={data}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      initialNumToRender={initialListSize}
      maxToRenderPerBatch={pageSize}
      refreshing={loading}
      onRefresh={onRefresh}
      onEndReached={onLoadMore}
      ListHeaderComponent={renderHeader?.() as ReactElement}
      ListFooterComponent={<>{loading && <Spinner style={part(style, 'loadMoreSpinner')} />}{renderFooter?.()}</>}
      ListEmptyComponent={hasEmptyState ? <EmptyStateView message={emptyListTitle ?? emptyListMessage} /> : null}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        drive(contentOffset.y);
        onScroll?.(list.horizontal ? contentOffset.x : contentOffset.y);
      }}
      style={toolkitStyle(part(style, 'list'))}
      contentContainerStyle={toolkitStyle(part(style, 'listContent'))}
    />
  );
}

/** The one list of the app: it draws only the rows near the part that is seen. */
export const ListView = connectStyle('mavlin.ui.ListView')(PlainListView) as <T>(props: Styled<ListViewProps<T>> & { ref?: Ref<ListHandle> }) => ReactElement;
