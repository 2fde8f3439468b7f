import { connectStyle } from '@mavlin/theme';
import { ext } from '../ext';
import { LargeListItem, type OverlayProps } from './LargeListItem';
import { ListLayout, type ListLayoutProps } from './ListLayout';

function LargeList<T>({ hasOverlay, overlayStyleName, renderOverlayChild, ...props }: ListLayoutProps<T> & OverlayProps) {
  const overlay = { hasOverlay, overlayStyleName, renderOverlayChild };
  return <ListLayout {...props} draw={(row) => <LargeListItem {...row} {...overlay} />} />;
}

/** Rows with a wide picture above the texts. */
export const LargeListLayout = connectStyle(ext('LargeListLayout'))(LargeList) as typeof LargeList;
