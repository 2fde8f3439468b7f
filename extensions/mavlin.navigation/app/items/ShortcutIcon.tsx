import type { Style } from '@mavlin/theme';
import { Image } from '@mavlin/ui';
import type { Shortcut } from 'mavlin.application';
import { resolveIconSource } from 'mavlin.theme';
import missingIcon from '../assets/missing_icon.png';

/** The icon of a shortcut. A PNG is tinted with the theme's colour, other formats keep their own. */
export function ShortcutIcon({
  shortcut: { icon },
  style = {},
}: {
  shortcut: Shortcut;
  style?: Style;
}) {
  const { tintColor, ...own } = style;
  const isTinted = !icon || /\.png$/.test(icon);
  return (
    <Image
      source={icon ? resolveIconSource(icon) : missingIcon}
      style={own}
      tintColor={isTinted ? (tintColor as string) : undefined}
    />
  );
}
