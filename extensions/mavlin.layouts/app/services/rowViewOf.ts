import { ownValue } from '@mavlin/values';
import { LAYOUT_TYPES } from '../layoutTypes';

const { COMPACT_LIST } = LAYOUT_TYPES;

/** What an extension renders its rows with, by list type. */
export type RowViews<View> = Readonly<Record<typeof COMPACT_LIST, View> & Record<string, View>>;

const toldOf = new Set<string>();

/** The row view of a list type; the compact one for a type that there isn't. */
export function rowViewOf<View>(views: RowViews<View>, listType: string = COMPACT_LIST): View {
  const view = ownValue<View>(views, listType);
  if (view) return view;

  // Once, and not for every row.
  if (!toldOf.has(listType)) console.warn(`List item not registered for layout ${listType}`);
  toldOf.add(listType);

  return views[COMPACT_LIST];
}
