import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { SubtitleParts } from './ItemSubtitle';

/** The props that a list layout passes to its rows. */
export interface RowProps<T> extends SubtitleParts {
  item: T;
  title: string;
  imageSource: ImageSourcePropType;
  /** Called with the whole item. Without it the row can't be pressed. */
  onPress?: (item: T) => void;
  renderActions?: (item: T) => ReactNode;
}
