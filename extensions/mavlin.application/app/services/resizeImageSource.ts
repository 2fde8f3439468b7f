import { PixelRatio } from 'react-native';
import { windowSize, type Size } from '@mavlin/device';
import { buildConfig } from '../configuration';

// Its own service hands out small pictures already, and turns others away.
const EXCLUDED_HOST = 'imgur';

interface ImageProps {
  source?: unknown;
  style?: unknown;
}

/**
 * In device pixels: as large as the picture is rendered, else as the window. A tile says only how
 * high it is at least.
 */
function renderedSize(style: unknown, side: keyof Size): number {
  const {
    width,
    minHeight,
    height = minHeight,
  } = (style ?? {}) as Partial<Size> & {
    minHeight?: number;
  };
  const own = { width, height }[side];
  return PixelRatio.getPixelSizeForLayoutSize(typeof own === 'number' ? own : windowSize[side]);
}

/**
 * Lets a picture come from the resize service, in the size in which it is rendered. What has no web
 * address stays as it is.
 */
export function resizeImageSource<P extends ImageProps>(
  props: P,
  service = buildConfig.imageResizeService,
): P {
  const uri = String((props.source as { uri?: unknown } | null | undefined)?.uri);
  const isResizable = /^https?:\/\//i.test(uri) && !uri.includes(EXCLUDED_HOST);
  if (!service || !isResizable) return props;

  // The service's way of writing addresses: "ssl:" for the safe ones, no scheme for the others.
  const address = uri.replace(/^https:\/\//, 'ssl:').replace(/^https?:\/\//i, '');
  const resized = `${service}/?url=${encodeURIComponent(address)}&w=${renderedSize(props.style, 'width')}&t=fit&h=${renderedSize(props.style, 'height')}`;

  return { ...props, source: { ...(props.source as object), uri: resized } };
}
