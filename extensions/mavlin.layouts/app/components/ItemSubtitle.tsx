import type { ReactNode } from 'react';
import { Caption, View } from '@mavlin/ui';

export interface SubtitleParts {
  /** A text or an element. It replaces the two parts. */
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
  const isText = typeof subtitle === 'string' || typeof subtitle === 'number';
  if (subtitle && isText) return <Caption numberOfLines={1}>{subtitle}</Caption>;
  if (subtitle) return subtitle;
  if (!subtitleLeft) return null;

  return (
    <View styleName={containerStyleName}>
      <Caption>{subtitleLeft}</Caption>
      {!!subtitleRight && <Caption>{subtitleRight}</Caption>}
    </View>
  );
}
