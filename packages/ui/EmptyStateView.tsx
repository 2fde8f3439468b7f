import type { ViewProps } from 'react-native';
import { connectStyle, type Styled } from '@mavlin/theme';
import { Button } from './Button';
import { View } from './containers';
import { Icon } from './icon/Icon';
import { Subtitle, Text } from './texts';
import type { IconName } from './icon/paths';
import type { KitProps } from './nativeStyle';

export type EmptyStateViewProps = Styled<
  ViewProps & {
    icon?: IconName;
    message?: string;
    /** If given, the view shows a button that calls it. */
    onRetry?: () => void;
    retryButtonTitle?: string;
  }
>;

function PlainEmptyStateView({
  style,
  icon,
  message,
  onRetry,
  retryButtonTitle,
  ...props
}: KitProps<EmptyStateViewProps>) {
  return (
    <View {...props} style={style}>
      {!!icon && (
        <View styleName="icon-placeholder">
          <Icon name={icon} />
        </View>
      )}
      {/* With a retry button the message reports a failure, which a screen reader announces. */}
      {!!message && <Subtitle role={onRetry && 'alert'}>{message}</Subtitle>}
      {!!onRetry && (
        <View styleName="anchor-bottom">
          <Button onPress={onRetry}>
            <Text>{retryButtonTitle}</Text>
          </Button>
        </View>
      )}
    </View>
  );
}

export const EmptyStateView = connectStyle('mavlin.ui.EmptyStateView')(PlainEmptyStateView);
