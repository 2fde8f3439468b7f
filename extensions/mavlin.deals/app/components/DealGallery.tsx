import { useState, type ReactNode } from 'react';
import { HorizontalPager, ImageBackground, PageIndicators, View } from '@mavlin/ui';
import { getDealImages } from '../services/getDealImages';
import type { Deal } from '../state';

interface Props {
  deal: Deal;
  styleName: string;
  /** Lies over the pictures. */
  children?: ReactNode;
}

/** Over the pictures, and as high as what it holds: that grows with large letters. */
const OVER_ALL = { position: 'absolute', top: 0, left: 0, right: 0, minHeight: '100%' } as const;

/** The deal's pictures, to be turned like pages. They are at least as high as what lies over them. */
export function DealGallery({ deal, styleName, children }: Props) {
  const images = getDealImages(deal);
  const [minHeight, setMinHeight] = useState<number>();

  return (
    <HorizontalPager
      aria-label={deal.title ?? ''}
      data={images.length ? images : ['']}
      renderPage={(uri) => (
        <ImageBackground
          styleName={`placeholder ${styleName}`}
          source={uri ? { uri } : undefined}
          style={minHeight ? { minHeight } : undefined}
        />
      )}
      renderOverlay={({ length }, activeIndex) => (
        <>
          {children && (
            <View
              pointerEvents="box-none"
              onLayout={({ nativeEvent }) => setMinHeight(nativeEvent.layout.height)}
              style={OVER_ALL}
            >
              {children}
            </View>
          )}
          {length > 1 && (
            <PageIndicators styleName="overlay-bottom" count={length} activeIndex={activeIndex} />
          )}
        </>
      )}
    />
  );
}
