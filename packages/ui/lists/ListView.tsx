import type { ReactElement, Ref } from 'react';
import { FlatList, View, type ColorValue } from 'react-native';
import { connectStyle, type Style, type Styled } from '@mavlin/theme';
import { isError } from '@mavlin/vorsa-io';
import { keyboardManners } from '../scroll/keyboardManners';
import { useDragScroll } from '../scroll/useDragScroll';
import { useKeptPlace } from '../scroll/useKeptPlace';
import { useScrollDriving } from '../scroll/useScrollDriving';
import { Spinner } from '../Spinner';
import { nativeStyle, type KitProps } from '../nativeStyle';
import { EmptyList, type EmptyListStyle } from './EmptyList';
import { keyOf } from './keyOf';
import { ListCell } from './ListCell';
import type { ListViewProps } from './listViewProps';
import { RefreshControl } from './RefreshControl';
import { useColumns } from './useColumns';
import { useListHandle, type ListHandle } from './useListHandle';
import { useLoadMore } from './useLoadMore';
import { useRefresh } from './useRefresh';
import { useRenderItem } from './useRenderItem';

export type { ListViewProps };

const SCREENFUL = 10;
/**
 * How many screens are rendered, with the one that is seen in their middle. More only cost memory:
 * a fast swipe finds no gap with these.
 */
const SCREENS = 4;

export type ListStyle = Style & {
  loadMoreSpinner?: Style;
  refreshControl?: { color?: ColorValue };
  empty?: EmptyListStyle;
  list?: Style;
  gridContent?: Style;
  listContent?: Style;
};

function PlainListView<T>(
  props: KitProps<ListViewProps<T>, ListStyle> & { ref?: Ref<ListHandle> },
) {
  const {
    ref,
    style,
    data,
    columns = 1,
    isWide: _isWide,
    renderRow,
    extraData,
    keyExtractor = keyOf,
    getSectionId,
    renderSectionHeader,
    hasFeaturedItem = false,
    renderFeaturedItem,
    loading = false,
    onRefresh,
    onRefreshFailed,
    onLoadMore,
    initialListSize = 0,
    pageSize,
    renderHeader,
    renderFooter,
    emptyListTitle,
    emptyListMessage,
    onScroll,
    ...flatListProps
  } = useColumns<T, typeof props>(props);
  const horizontal = !!flatListProps.horizontal;
  const { list, onScrollToIndexFailed } = useListHandle<T>(ref);
  const { refreshing, refresh } = useRefresh({
    loading,
    hasFailed: isError(props.data),
    onRefresh,
    onRefreshFailed,
  });
  const { tryAgain, scrolled, measured } = useLoadMore({
    // Not of the rows: a grid's last one may have room for what comes.
    count: props.data.length,
    loading,
    horizontal,
    threshold: flatListProps.onEndReachedThreshold ?? undefined,
    onLoadMore,
  });
  const keepPlace = useKeptPlace(list);
  const drive = useScrollDriving(!horizontal);
  useDragScroll(list, horizontal);

  const renderItem = useRenderItem({
    data,
    renderRow,
    extraData,
    getSectionId,
    renderSectionHeader,
    hasFeaturedItem,
    renderFeaturedItem,
  });

  const spinner = loading && !refreshing && <Spinner style={style.loadMoreSpinner} />;

  return (
    <FlatList
      {...keyboardManners}
      {...flatListProps}
      ref={list}
      data={data}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      CellRendererComponent={ListCell}
      initialNumToRender={Math.max(initialListSize, SCREENFUL)}
      maxToRenderPerBatch={pageSize}
      windowSize={SCREENS}
      refreshControl={
        onRefresh && (
          <RefreshControl
            refreshing={refreshing}
            onRefresh={() => {
              tryAgain();
              refresh();
            }}
            tintColor={style.refreshControl?.color}
          />
        )
      }
      onScrollToIndexFailed={onScrollToIndexFailed}
      ListHeaderComponent={<>{renderHeader?.()}</>}
      ListFooterComponent={
        <>
          {spinner}
          {renderFooter?.()}
        </>
      }
      // React Native lays styles of its own over this element, which therefore is a plain view.
      ListEmptyComponent={
        loading ? null : (
          <View>
            <EmptyList style={style.empty} title={emptyListTitle} message={emptyListMessage} />
          </View>
        )
      }
      onLayout={(event) => {
        measured.onLayout(event);
        keepPlace(event);
      }}
      onContentSizeChange={measured.onContentSizeChange}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        const { x, y } = nativeEvent.contentOffset;
        drive(y);
        scrolled(nativeEvent);
        onScroll?.(horizontal ? x : y);
      }}
      style={nativeStyle(style.list)}
      contentContainerStyle={nativeStyle(columns > 1 ? style.gridContent : style.listContent)}
    />
  );
}

/** The one list of the app. It renders only the rows near the part that is seen. */
export const ListView = connectStyle('mavlin.ui.ListView')(PlainListView) as <T>(
  props: Omit<Styled<ListViewProps<T>, ListStyle>, 'ref'> & { ref?: Ref<ListHandle> },
) => ReactElement;
