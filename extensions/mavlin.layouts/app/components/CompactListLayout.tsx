import { connectStyle } from '@mavlin/theme';
import { ext } from '../ext';
import { CompactListItem } from './CompactListItem';
import { ListLayout, type ListLayoutProps } from './ListLayout';
import type { RowProps } from './rowProps';

const renderItem = <T,>(row: RowProps<T>) => <CompactListItem {...row} />;

function PlainCompactListLayout<T>(props: ListLayoutProps<T>) {
  return <ListLayout {...props} render={renderItem} />;
}

/** A list whose rows have a small picture beside the texts. */
export const CompactListLayout = connectStyle(ext('CompactListLayout'))(
  PlainCompactListLayout,
) as typeof PlainCompactListLayout;
