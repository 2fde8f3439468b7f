import { View, type CellRendererProps, type LayoutChangeEvent } from 'react-native';

/**
 * What stands around each row. While its screen is covered, a row has neither width nor height. A
 * list that hears so takes the rows away when its screen is uncovered, and re-renders them once all
 * have been measured: on a slow device she would look at an empty wall until then.
 */
export function ListCell<T>({ style, children, onFocusCapture, onLayout }: CellRendererProps<T>) {
  const measured = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    if (width || height) onLayout?.(event);
  };

  return (
    <View {...{ onFocusCapture }} style={style} onLayout={measured}>
      {children}
    </View>
  );
}
