import type { ComponentType, ReactNode } from 'react';
import { connectStyle } from '@mavlin/theme';
import {
  Divider,
  EmptyStateView,
  ScrollView,
  Title,
  View,
  type EmptyStateViewProps,
  type ScrollViewProps,
} from '@mavlin/ui';
import { ext } from '../ext';
import { DetailsSkeletonPlaceholder } from '../skeletons/DetailsSkeletonPlaceholder';

export interface DetailsLayoutProps {
  isLoading?: boolean;
  /** If given, an empty state with these props is shown in place of the page. */
  emptyStateViewProps?: EmptyStateViewProps | null;
  LeadImage?: ComponentType | null;
  title?: string;
  onScroll?: ScrollViewProps['onScroll'];
  children?: ReactNode;
}

function PlainDetailsLayout({
  isLoading = false,
  emptyStateViewProps,
  LeadImage,
  title = '',
  onScroll,
  children,
}: DetailsLayoutProps) {
  if (isLoading) return <DetailsSkeletonPlaceholder />;
  if (emptyStateViewProps) return <EmptyStateView {...emptyStateViewProps} />;
  return (
    <ScrollView onScroll={onScroll}>
      {LeadImage && <LeadImage />}
      <View styleName="solid">
        {!!title && (
          <View styleName={LeadImage ? '' : 'lg-gutter-bottom'}>
            <Title styleName="xl-gutter-top md-gutter-bottom md-gutter-horizontal h-center">
              {title}
            </Title>
          </View>
        )}
        {children}
      </View>
      <Divider />
    </ScrollView>
  );
}

/**
 * A details page with a picture, a title and its content. Shows a skeleton while it is loading, or
 * an empty state.
 */
export const DetailsLayout = connectStyle(ext('DetailsLayout'))(PlainDetailsLayout);
