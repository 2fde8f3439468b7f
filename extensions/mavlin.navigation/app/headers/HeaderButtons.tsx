import { I18n, type OwnTextKey } from '@mavlin/core';
import {
  Button,
  Icon,
  ShareButton,
  Subtitle,
  type ShareButtonProps,
  type IconName,
} from '@mavlin/ui';
import { ext } from '../ext';
import { LARGEST_LETTERS } from './HeaderTitle';
import type { HeaderTint } from './types';

export interface HeaderButtonProps {
  onPress?: () => void;
  tintColor?: HeaderTint;
}

export interface HeaderIconButtonProps extends HeaderButtonProps {
  iconName: IconName;
  'aria-label'?: string;
}

export const HeaderIconButton = ({ iconName, tintColor = {}, ...props }: HeaderIconButtonProps) => (
  <Button styleName="clear tight" {...props} style={tintColor.container}>
    <Icon name={iconName} style={tintColor} />
  </Button>
);

const headerButton = (iconName: IconName, label: OwnTextKey<'mavlin.navigation'>) =>
  function HeaderButton(props: Partial<HeaderIconButtonProps>) {
    return <HeaderIconButton iconName={iconName} aria-label={I18n.t(ext(label))} {...props} />;
  };

export const HeaderBackButton = headerButton('back', 'backButton');
export const HeaderCloseButton = headerButton('close', 'closeButton');
export const HeaderDrawerMenuButton = headerButton('sidebar', 'menuButton');

export const HeaderTextButton = ({
  title,
  onPress,
  tintColor = {},
}: HeaderButtonProps & { title: string }) => (
  <Button styleName="clear tight" onPress={onPress}>
    <Subtitle
      maxFontSizeMultiplier={LARGEST_LETTERS}
      style={{ ...tintColor, paddingHorizontal: 10 }}
    >
      {title}
    </Subtitle>
  </Button>
);

/** Shares what the screen shows. */
export const HeaderShareButton = ({
  tintColor,
  ...shared
}: Pick<HeaderButtonProps, 'tintColor'> & Pick<ShareButtonProps, 'title' | 'message' | 'url'>) => (
  <ShareButton styleName="clear" {...shared} iconProps={{ style: tintColor }} />
);
