import { useCallback, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { connectStyle, type Style, type Styled } from '@mavlin/theme';
import { Picture } from '../image/Picture';
import { HorizontalPager } from '../lists/HorizontalPager';
import { nativeStyle, type KitProps } from '../nativeStyle';
import { Zoomable } from './Zoomable';

export interface GalleryPicture {
  source: { uri: string };
  title?: string;
  description?: string;
}

/** With all that stands around the pictures, or the picture alone. */
export type ImageGalleryMode = 'gallery' | 'preview';

export interface ImageGalleryProps<T extends GalleryPicture> {
  data: readonly T[];
  selectedIndex?: number;
  /** Called with the picture that the user has come to. */
  onIndexSelected?: (index: number) => void;
  onModeChanged?: (mode: ImageGalleryMode) => void;
  /** Rendered over a picture, save when that is shown alone. */
  renderImageOverlay?: (picture: T) => ReactNode;
}

function PlainImageGallery<T extends GalleryPicture>({
  style,
  data,
  selectedIndex,
  onIndexSelected,
  onModeChanged,
  renderImageOverlay,
}: KitProps<ImageGalleryProps<T>, { page?: Style; picture?: Style }>) {
  const [mode, setMode] = useState<ImageGalleryMode>('gallery');
  const [isLarger, setLarger] = useState(false);

  const change = useCallback(
    (next: ImageGalleryMode) => {
      setMode(next);
      onModeChanged?.(next);
    },
    [onModeChanged],
  );

  const toggle = useCallback(() => {
    change(mode === 'gallery' ? 'preview' : 'gallery');
  }, [change, mode]);

  const enlarge = useCallback(
    (larger: boolean) => {
      setLarger(larger);
      change(larger ? 'preview' : 'gallery');
    },
    [change],
  );

  return (
    <HorizontalPager
      style={style}
      data={data}
      selectedIndex={selectedIndex}
      onIndexSelected={onIndexSelected}
      scrollEnabled={!isLarger}
      renderPage={(picture) => (
        <View style={nativeStyle(style.page)}>
          <Zoomable onTap={toggle} onLarger={enlarge} style={nativeStyle(style.picture)}>
            <Picture source={picture.source} alt={picture.title} resizeMode="contain" />
          </Zoomable>
          {mode === 'gallery' && renderImageOverlay?.(picture)}
        </View>
      )}
    />
  );
}

/**
 * Pictures over the whole screen, one at a time. A tap leaves the picture alone; it can be made
 * larger with two fingers or two taps.
 */
export const ImageGallery = Object.assign(
  connectStyle('mavlin.ui.ImageGallery')(PlainImageGallery) as <T extends GalleryPicture>(
    props: Styled<ImageGalleryProps<T>>,
  ) => ReactNode,
  { IMAGE_GALLERY_MODE: 'gallery', IMAGE_PREVIEW_MODE: 'preview' } as const,
);
