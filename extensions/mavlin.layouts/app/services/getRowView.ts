import { ownValue } from '@mavlin/values';
import { LAYOUT_TYPES } from '../layoutTypes';

const { COMPACT_LIST } = LAYOUT_TYPES;

/** An extension's row components, by list type. */
export type RowViews<View> = Readonly<Record<typeof COMPACT_LIST, View> & Record<string, View>>;

const reportedTypes = new Set<string>();

/** The row component for a list type, or the compact one if the extension has none for it. */
export function getRowView<View>(views: RowViews<View>, listType: string = COMPACT_LIST): View {
  const view = ownValue<View>(views, listType);
  if (view) return view;

  // Logged once per type, and not for every row.
  if (!reportedTypes.has(listType)) console.warn(`List item not registered for layout ${listType}`);
  reportedTypes.add(listType);

  return views[COMPACT_LIST];
}
