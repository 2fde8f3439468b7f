import { Share } from 'react-native';
import { connectStyle, type Style, type StyleInput } from '@mavlin/theme';
import { Button, type ButtonProps } from './Button';
import { Icon } from './icon/Icon';
import type { Kit } from './toolkitStyle';

export type ShareButtonProps = Omit<ButtonProps, 'onPress'> & {
  title?: string;
  url: string;
  message?: string;
  iconProps?: { name?: string; style?: StyleInput };
  styleName?: string;
};

export const ShareButton = connectStyle('mavlin.ui.ShareButton')(({ title, url, message, iconProps, style, ...props }: Kit<ShareButtonProps>) => (
  <Button aria-label="Share" {...props} style={style as Style} onPress={() => void Share.share({ title, message: message ?? url, url })}>
    <Icon name="share-android" {...iconProps} />
  </Button>
));
