import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, type Text, type TextStyle } from 'react-native';
import { useTranslated } from '@mavlin/core';
import { focusHeading, namePage } from '@mavlin/device';
import type { Style } from '@mavlin/theme';
import { nativeStyle } from '@mavlin/ui';
import type { Shortcut } from 'mavlin.application';
import { getShortcutTitle } from '../items/ShortcutTitle';

interface Props {
  style?: Style;
  shortcut?: Shortcut;
  title?: string;
}

/** Makes a title smaller that would be cut off. */
const SMALLER = 0.85;

/** The header doesn't get higher for users who have chosen a large font, so its texts are limited. */
export const MAX_FONT_SCALE = 1.4;

/** Announces the screen in front to screen readers, which then begin at its heading. */
function useAnnouncement(text: string) {
  const heading = useRef<Text>(null);
  const isInFront = useIsFocused();
  const hasText = !!text;

  useEffect(() => (isInFront ? namePage(text) : undefined), [isInFront, text]);
  useEffect(() => (hasText ? focusHeading(heading.current) : undefined), [hasText]);

  return heading;
}

/**
 * The title of a header: that of the shortcut until the screen sets its own. An empty title that the
 * screen sets later stays empty.
 */
export function HeaderTitle({ style = {}, shortcut, title = '' }: Props) {
  const shortcutTitle = useTranslated(() => shortcut && getShortcutTitle(shortcut));
  // True from the start for a header that was hidden until the screen had set its title.
  const [hasOwnTitle, setHasOwnTitle] = useState(!!title);
  if (!hasOwnTitle && title) setHasOwnTitle(true);
  const text = hasOwnTitle ? title : (shortcutTitle ?? title);

  const heading = useAnnouncement(text);

  const { maxWidth, fontSize, ...otherStyles } = nativeStyle<TextStyle>(style);

  // The text that was too long, with the width for which that is true.
  const [tooLong, setTooLong] = useState<string>();
  const textAndWidth = `${text} ${String(maxWidth)}`;

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > Number(maxWidth) - 1) setTooLong(textAndWidth);
  };

  const size = textAndWidth === tooLong ? Number(fontSize) * SMALLER : fontSize;

  return (
    <Animated.Text
      ref={heading}
      role="heading"
      aria-level={1}
      numberOfLines={1}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      onLayout={measure}
      style={{ ...otherStyles, maxWidth, fontSize: size }}
    >
      {text}
    </Animated.Text>
  );
}
