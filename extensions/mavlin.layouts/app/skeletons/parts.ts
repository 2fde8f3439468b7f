import type { Style } from '@mavlin/theme';

/** The blocks of a skeleton by name; the theme gives each its size. */
export interface SkeletonProps {
  style?: Readonly<Record<string, Style>>;
}

export interface FeaturedSkeletonProps extends SkeletonProps {
  hasFeaturedItem?: boolean;
}
