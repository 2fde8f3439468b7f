import { I18n } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { Text } from '@mavlin/ui';
import type { Shortcut } from 'mavlin.application';
import { LocalizationContext } from 'mavlin.i18n';
import { ext } from '../ext';

export const titleOf = ({ id, title }: Shortcut): string => I18n.t(ext(`shortcuts.${id}`), { defaultValue: title });

/** The shortcut's title in the user's language. */
export const ShortcutTitle = ({ shortcut, style }: { shortcut: Shortcut; style?: Style }) => (
  <LocalizationContext.Consumer>
    {() => <Text numberOfLines={1} styleName="center regular" style={style}>{titleOf(shortcut)}</Text>}
  </LocalizationContext.Consumer>
);
