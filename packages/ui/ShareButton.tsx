import { share } from '@mavlin/device';
import { connectStyle, type Styled } from '@mavlin/theme';
import { Button, type ButtonProps } from './Button';
import { Icon, type IconProps } from './icon/Icon';
import type { KitProps } from './nativeStyle';
import { translate } from './words';

export type ShareButtonProps = Omit<ButtonProps, 'onPress'> &
  Styled<{ title?: string; message?: string; url: string; iconProps?: Partial<IconProps> }>;

function PlainShareButton({
  title,
  message,
  url,
  iconProps,
  ...props
}: KitProps<ShareButtonProps>) {
  return (
    <Button
      aria-label={translate('share')}
      {...props}
      onPress={() => share({ title, message, url })}
    >
      <Icon name="share-android" {...iconProps} />
    </Button>
  );
}

export const ShareButton = connectStyle('mavlin.ui.ShareButton')(PlainShareButton);
