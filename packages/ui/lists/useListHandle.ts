import { useImperativeHandle, useRef, type Ref, type RefObject } from 'react';
import type { FlatList } from 'react-native';

export interface ListPlace {
  index: number;
  animated?: boolean;
  viewOffset?: number;
}

/** What a `ref` on a list can do. */
export interface ListHandle {
  scrollToIndex(place: ListPlace): void;
  scrollToOffset(place: { offset: number; animated?: boolean }): void;
  scrollToEnd(how?: { animated?: boolean }): void;
}

/** A row far away has no known place yet: go near it first, then to it. */
export function useListHandle<T>(ref: Ref<ListHandle> | undefined): {
  list: RefObject<FlatList<T> | null>;
  onScrollToIndexFailed: (info: { index: number; averageItemLength: number }) => void;
} {
  const list = useRef<FlatList<T>>(null);
  const wanted = useRef<ListPlace | null>(null);

  useImperativeHandle(
    ref,
    () => ({
      scrollToIndex(place) {
        wanted.current = place;
        list.current?.scrollToIndex(place);
      },
      scrollToOffset: (place) => {
        list.current?.scrollToOffset(place);
      },
      scrollToEnd: (how) => {
        list.current?.scrollToEnd(how);
      },
    }),
    [],
  );

  return {
    list,
    onScrollToIndexFailed({ index, averageItemLength }) {
      const place = wanted.current;
      wanted.current = null;
      list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
      if (place) {
        setTimeout(() => {
          list.current?.scrollToIndex(place);
        }, 100);
      }
    },
  };
}
