import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, type Text, type TextStyle } from 'react-native';
import { useTranslated } from '@mavlin/core';
import { beginAt, namePage } from '@mavlin/device';
import type { Style } from '@mavlin/theme';
import { nativeStyle } from '@mavlin/ui';
import type { Shortcut } from 'mavlin.application';
import { getShortcutTitle } from '../items/ShortcutTitle';

interface Props {
  style?: Style;
  shortcut?: Shortcut;
  title?: string;
}

/** So much smaller is a title that fills all its room: it would be cut off. */
const SMALLER = 0.85;

/** The header stays as high as it is, also for who has chosen large letters. */
export const LARGEST_LETTERS = 1.4;

/** Says which screen is in front to who can't see it. She begins at its heading. */
function useSaying(text: string) {
  const heading = useRef<Text>(null);
  const isInFront = useIsFocused();
  const hasText = !!text;

  useEffect(() => (isInFront ? namePage(text) : undefined), [isInFront, text]);
  useEffect(() => (hasText ? beginAt(heading.current) : undefined), [hasText]);

  return heading;
}

/**
 * The shortcut's title until the screen sets one, and from then on what the screen says, also when
 * that is nothing.
 */
export function HeaderTitle({ style = {}, shortcut, title = '' }: Props) {
  const itsTitle = useTranslated(() => shortcut && getShortcutTitle(shortcut));
  // A header that was hidden at first comes with its title.
  const [isSet, setIsSet] = useState(!!title);
  if (!isSet && title) setIsSet(true);
  const text = isSet ? title : (itsTitle ?? title);

  const heading = useSaying(text);

  const [tooLong, setTooLong] = useState<string>();
  const { maxWidth, fontSize, ...own } = nativeStyle<TextStyle>(style);

  const textInRoom = `${text} ${String(maxWidth)}`;

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > Number(maxWidth) - 1) setTooLong(textInRoom);
  };

  const size = textInRoom === tooLong ? Number(fontSize) * SMALLER : fontSize;

  return (
    <Animated.Text
      ref={heading}
      role="heading"
      aria-level={1}
      numberOfLines={1}
      maxFontSizeMultiplier={LARGEST_LETTERS}
      onLayout={measure}
      style={{ ...own, maxWidth, fontSize: size }}
    >
      {text}
    </Animated.Text>
  );
}
