import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { SubtitleParts } from './ItemSubtitle';

/** What a list layout gives its rows. */
export interface RowProps<T> extends SubtitleParts {
  item: T;
  title: string;
  imageSource: ImageSourcePropType;
  /** Called with the whole item. Without it the row is no button. */
  onPress?: (item: T) => void;
  renderActions?: (item: T) => ReactNode;
}
