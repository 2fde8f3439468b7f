import { part, Button, Icon, Subtitle } from '@mavlin/ui';
import type { HeaderTint } from './types';

export interface HeaderButtonProps { onPress?: () => void; tintColor?: HeaderTint }
export type HeaderIconButtonProps = HeaderButtonProps & { iconName: string; 'aria-label'?: string };

export const HeaderIconButton = ({ iconName, onPress, tintColor = {}, ...props }: HeaderIconButtonProps) => (
  <Button styleName="clear tight" role="button" aria-label={props['aria-label'] ?? iconName} onPress={onPress} style={part(tintColor, 'container')}>
    <Icon name={iconName} style={{ color: tintColor['color'] }} />
  </Button>
);

type Shortened = Omit<HeaderIconButtonProps, 'iconName'> & { iconName?: string };
export const HeaderBackButton = (props: Shortened) => <HeaderIconButton iconName="back" {...props} />;
export const HeaderCloseButton = (props: Shortened) => <HeaderIconButton iconName="close" {...props} />;
export const HeaderDrawerMenuButton = (props: Shortened) => <HeaderIconButton iconName="sidebar" {...props} />;

export const HeaderTextButton = ({ title, onPress, tintColor = {} }: HeaderButtonProps & { title: string }) => (
  <Button styleName="clear tight" onPress={onPress}><Subtitle style={{ color: tintColor['color'] }}>{title}</Subtitle></Button>
);
