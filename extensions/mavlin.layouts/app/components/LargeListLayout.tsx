import { useCallback } from 'react';
import { connectStyle } from '@mavlin/theme';
import { ext } from '../ext';
import { LargeListItem, type OverlayProps } from './LargeListItem';
import { ListLayout, type ListLayoutProps } from './ListLayout';
import type { RowProps } from './rowProps';

function PlainLargeListLayout<T>({
  hasOverlay,
  overlayStyleName,
  renderOverlayChild,
  ...props
}: ListLayoutProps<T> & OverlayProps) {
  const renderItem = useCallback(
    (row: RowProps<T>) => (
      <LargeListItem
        {...row}
        hasOverlay={hasOverlay}
        overlayStyleName={overlayStyleName}
        renderOverlayChild={renderOverlayChild}
      />
    ),
    [hasOverlay, overlayStyleName, renderOverlayChild],
  );

  return <ListLayout {...props} render={renderItem} />;
}

/** A list whose rows have a wide picture above the texts. */
export const LargeListLayout = connectStyle(ext('LargeListLayout'))(
  PlainLargeListLayout,
) as typeof PlainLargeListLayout;
