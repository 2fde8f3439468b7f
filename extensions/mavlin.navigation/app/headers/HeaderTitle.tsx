import { useState } from 'react';
import { Animated, type TextStyle } from 'react-native';
import type { Style } from '@mavlin/theme';
import { toolkitStyle } from '@mavlin/ui';
import type { Shortcut } from 'mavlin.application';
import { LocalizationContext } from 'mavlin.i18n';
import { titleOf } from '../items/ShortcutTitle';

interface Props { style?: Style; shortcut?: Shortcut; title?: string }

/** The shortcut's title until the screen sets one, and from then on what the screen says, also when that is nothing. */
export function HeaderTitle({ style = {}, shortcut, title = '' }: Props) {
  // A header that was hidden at first comes with its title.
  const [isSet, setIsSet] = useState(!!title);
  if (!isSet && title) setIsSet(true);
  const text = () => (isSet || !shortcut ? title : titleOf(shortcut));
  return (
    <LocalizationContext.Consumer>
      {() => <Animated.Text role="heading" aria-level={1} numberOfLines={1} style={toolkitStyle<TextStyle>(style)}>{text()}</Animated.Text>}
    </LocalizationContext.Consumer>
  );
}
