import { useState, type CSSProperties } from 'react';
import { addressOf, fullOpacity, shown, type PictureProps } from './source';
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
  const address = addressOf(source);
  const [attempt, setAttempt] = useState(0);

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
      src={address}
      alt={alt}
      loading="lazy"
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
        // Not through a new drawing by React: a list has hundreds of them.
        currentTarget.style.opacity = String(fullOpacity(tintColor));
        onSize?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
      }}
      onError={fail}
    />
  );
}
