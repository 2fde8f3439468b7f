import { View, type ViewProps } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { ownValue } from '@mavlin/values';
import { nativeStyle, type KitProps } from '../nativeStyle';
import { Drawing } from './Drawing';
import { filled, paths, questionMark, type IconName } from './paths';

export type IconProps = Styled<ViewProps & { name: IconName; fill?: string }>;

const told = new Set<string>();

/** A name without a drawing shows a question mark, and the log says it once. */
function pathOf(name: string): string {
  const path = ownValue(paths, name);
  if (!path && !told.has(name)) console.warn(`There is no icon "${name}".`);
  told.add(name);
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

/**
 * `style.color` (or `fill`) and `style.fontSize` (or `width`) are the drawing's colour and size.
 */
export const Icon = connectStyle('mavlin.ui.Icon')(PlainIcon);
