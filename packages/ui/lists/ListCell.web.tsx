import { View, type CellRendererProps, type LayoutChangeEvent } from 'react-native';

/**
 * The container of each row. While another screen covers the list, the browser reports a size of 0
 * for each row. The list would then unmount the rows, and when it is seen again stay empty until
 * all have been measured. So that size isn't passed on.
 */
export function ListCell<T>({ style, children, onFocusCapture, onLayout }: CellRendererProps<T>) {
  const onMeasured = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    if (width || height) onLayout?.(event);
  };

  return (
    <View {...{ onFocusCapture }} style={style} onLayout={onMeasured}>
      {children}
    </View>
  );
}
