import { useState } from 'react';
import { Animated, type TextStyle } from 'react-native';
import { I18n } from '@mavlin/core';
import { toolkitStyle } from '@mavlin/ui';
import type { Style } from '@mavlin/theme';
import type { Shortcut } from 'mavlin.application';
import { LocalizationContext } from 'mavlin.i18n';
import { ext } from '../ext';

interface HeaderTitleProps { style?: Style; shortcut?: Shortcut; title?: string }

/** The shortcut's title until the screen sets one of its own. */
export function HeaderTitle({ style = {}, shortcut, title = '' }: HeaderTitleProps) {
  const [first] = useState(title);
  const text = () => (title === first && shortcut ? I18n.t(ext(`shortcuts.${shortcut.id}`), { defaultValue: shortcut.title }) : title);
  return <LocalizationContext.Consumer>{() => <Animated.Text numberOfLines={1} style={toolkitStyle<TextStyle>(style)}>{text()}</Animated.Text>}</LocalizationContext.Consumer>;
}
