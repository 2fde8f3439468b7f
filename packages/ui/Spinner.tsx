import { ActivityIndicator, View, type ViewProps } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { nativeStyle, type KitProps } from './nativeStyle';
import { translate } from './words';

export type SpinnerProps = Styled<ViewProps & { isLoading?: boolean }>;

function PlainSpinner({
  style,
  isLoading = true,
  ...props
}: KitProps<SpinnerProps, { color?: string; size?: number | 'small' | 'large' }>) {
  return isLoading ? (
    <View
      accessible
      role="progressbar"
      aria-label={translate('loading')}
      {...props}
      style={nativeStyle(style)}
    >
      <ActivityIndicator aria-hidden color={style.color} size={style.size} />
    </View>
  ) : null;
}

/** `style.color` and `style.size` apply to the spinner itself, all other values to its container. */
export const Spinner = connectStyle('mavlin.ui.Spinner')(PlainSpinner);
