import { useState, type CSSProperties } from 'react';
import { fullOpacity, getImageUri, shown, type PictureProps } from './source';
import { tint } from './tint.web';

const FITS = {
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

let hasFirst = false;

/**
 * The first photo that is rendered stands in the first view: she waits for it. An icon is none, and
 * comes with the app.
 */
function takeFirst(isIcon: boolean): boolean {
  const isFirst = !hasFirst && !isIcon;
  hasFirst ||= isFirst;
  return isFirst;
}

/**
 * A plain element of the browser: a third of the nodes React Native Web makes, and it loads only
 * what comes near the screen. What has failed is asked for again once the network is back.
 */
export function Picture({
  source,
  alt = '',
  resizeMode = 'cover',
  tintColor,
  onSize,
  onError,
}: PictureProps) {
  const address = getImageUri(source);
  const [attempt, setAttempt] = useState(0);
  const [isFirst] = useState(() => !!address && takeFirst(!!tintColor));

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

  if (!address) return null;

  return (
    <img
      key={`${address} ${attempt}`}
      loading={isFirst ? 'eager' : 'lazy'}
      fetchPriority={isFirst ? 'high' : 'auto'}
      src={address}
      alt={alt}
      decoding="async"
      draggable={false}
      style={{
        ...FILL,
        objectFit: FITS[resizeMode],
        opacity: shown.has(address) ? fullOpacity(tintColor) : 0,
        filter: tint(tintColor),
      }}
      onLoad={({ currentTarget }) => {
        shown.add(address);
        // Not through a new render by React: a list has hundreds of them.
        currentTarget.style.opacity = String(fullOpacity(tintColor));
        onSize?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
      }}
      onError={fail}
    />
  );
}
