export * from './CategoryPicker';
export * from './DropDownMenu';
export * from './GridRow';
export * from './GuardedItem';
export * from './HorizontalPager';
export * from './ListView';
export * from './PageIndicators';
export type * from './useListHandle';
