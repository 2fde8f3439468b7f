import { View, type ViewProps } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { ownValue } from '@mavlin/values';
import { nativeStyle, type KitProps } from '../nativeStyle';
import { Drawing } from './Drawing';
import { filled, paths, questionMark, type IconName } from './paths';

export type IconProps = Styled<ViewProps & { name: IconName; fill?: string }>;

const reported = new Set<string>();

/** An unknown name gives a question mark, with one warning in the log. */
function pathOf(name: string): string {
  const path = ownValue(paths, name);
  if (!path && !reported.has(name)) console.warn(`There is no icon "${name}".`);
  reported.add(name);
  return path ?? questionMark;
}

function PlainIcon({ style, name, fill, ...props }: KitProps<IconProps>) {
  return (
    <View aria-hidden={!props['aria-label']} {...props} style={nativeStyle(style)}>
      <Drawing
        path={pathOf(name)}
        filled={filled.has(name)}
        color={fill ?? style.color ?? 'currentColor'}
        size={(style.width ?? style.fontSize ?? 24) as number}
      />
    </View>
  );
}

/** `style.color` or `fill` is the icon's colour, `style.fontSize` or `style.width` its size. */
export const Icon = connectStyle('mavlin.ui.Icon')(PlainIcon);
