import { I18n, useTranslated } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { Text } from '@mavlin/ui';
import type { Shortcut } from 'mavlin.application';
import type { TextProps } from 'react-native';
import { ext } from '../ext';

/** The shortcut's title in the user's language. */
export const getShortcutTitle = ({ id, title }: Shortcut): string =>
  I18n.t(ext(`shortcuts.${id}`), { defaultValue: title });

/** The same, updated when the language changes. */
export const useShortcutTitle = (shortcut: Shortcut): string =>
  useTranslated(() => getShortcutTitle(shortcut));

interface Props extends Pick<TextProps, 'maxFontSizeMultiplier' | 'ellipsizeMode'> {
  shortcut: Shortcut;
  style?: Style;
  lines?: number;
}

export const ShortcutTitle = ({ shortcut, style, lines = 1, ...props }: Props) => (
  <Text numberOfLines={lines} styleName="center regular" style={style} {...props}>
    {useShortcutTitle(shortcut)}
  </Text>
);
