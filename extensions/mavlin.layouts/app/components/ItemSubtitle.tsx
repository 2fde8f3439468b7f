import type { ReactNode } from 'react';
import { Caption, View } from '@mavlin/ui';

export interface SubtitleParts {
  /** A text, or a ready view; it takes the place of the two parts. */
  subtitle?: ReactNode;
  subtitleLeft?: string;
  subtitleRight?: string;
}

/** The line under a row's title: one text, or one at each end. */
export function ItemSubtitle({
  subtitle,
  subtitleLeft,
  subtitleRight,
  containerStyleName = 'horizontal',
}: SubtitleParts & { containerStyleName?: string }) {
  if (subtitle) {
    return typeof subtitle === 'string' ? (
      <Caption numberOfLines={1}>{subtitle}</Caption>
    ) : (
      subtitle
    );
  }

  if (!subtitleLeft) return null;

  return (
    <View styleName={containerStyleName}>
      <Caption>{subtitleLeft}</Caption>
      {!!subtitleRight && <Caption>{subtitleRight}</Caption>}
    </View>
  );
}
