import { useState, type CSSProperties } from 'react';
import { fullOpacity, getImageUri, loadedUris, type PictureProps } from './source';
import { tint } from './tint.web';

const OBJECT_FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'none',
  none: 'none',
} as const;

const FILL: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  transition: 'opacity 200ms',
};

let hasFirstPhoto = false;

/**
 * Whether this is the first photo of the page. The user is waiting for it, so it is loaded with
 * priority. Icons don't count: they are part of the app's package.
 */
function claimFirstPhoto(isIcon: boolean): boolean {
  const isFirst = !hasFirstPhoto && !isIcon;
  hasFirstPhoto ||= isFirst;
  return isFirst;
}

/**
 * A plain `img` element. React Native Web would make three times as many DOM nodes, and load
 * pictures that are far from the screen. A failed picture is loaded again when the network is back.
 */
export function Picture({
  source,
  alt = '',
  resizeMode = 'cover',
  tintColor,
  onSize,
  onError,
}: PictureProps) {
  const uri = getImageUri(source);
  const [attempt, setAttempt] = useState(0);
  const [isFirst] = useState(() => !!uri && claimFirstPhoto(!!tintColor));

  const fail = () => {
    onError?.();
    addEventListener(
      'online',
      () => {
        setAttempt(attempt + 1);
      },
      { once: true },
    );
  };

  if (!uri) return null;

  return (
    <img
      key={`${uri} ${attempt}`}
      loading={isFirst ? 'eager' : 'lazy'}
      fetchPriority={isFirst ? 'high' : 'auto'}
      src={uri}
      alt={alt}
      decoding="async"
      draggable={false}
      style={{
        ...FILL,
        objectFit: OBJECT_FIT[resizeMode],
        opacity: loadedUris.has(uri) ? fullOpacity(tintColor) : 0,
        filter: tint(tintColor),
      }}
      onLoad={({ currentTarget }) => {
        loadedUris.add(uri);
        // Set directly, without a new render: a list may have hundreds of pictures.
        currentTarget.style.opacity = String(fullOpacity(tintColor));
        onSize?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
      }}
      onError={fail}
    />
  );
}
