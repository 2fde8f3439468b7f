import { openExternal } from '@mavlin/device';
import { Button, Divider, Icon, Row, Subtitle, Text, TouchableOpacity, View } from '@mavlin/ui';
import { getMapUrl } from '../services/getMapUrl';

export const UNIVERSAL_LINK_TYPE = { WEB: 'web', PHONE: 'phone', EMAIL: 'mail', LOCATION: 'location' } as const;
export const UNIVERSAL_LINK_BUTTON_TYPE = { LIST: 'list', TILE: 'tile' } as const;

type Values<T> = T[keyof T];
export interface LinkLocation { formattedAddress?: string; latitude: number; longitude: number }
export interface UniversalLinkButtonProps {
  link?: string;
  location?: LinkLocation;
  type?: Values<typeof UNIVERSAL_LINK_TYPE>;
  title?: string;
  subtitle?: string;
  iconName?: string;
  buttonType?: Values<typeof UNIVERSAL_LINK_BUTTON_TYPE>;
}

const ICONS = { web: 'web', mail: 'email', phone: 'call', location: 'pin' };

function addressOf({ type = 'web', link, location }: UniversalLinkButtonProps): string | undefined {
  if (type === 'web') return link;
  if (type === 'mail') return `mailto:${link}`;
  if (type === 'phone') return `tel:${link}`;
  return location && getMapUrl(location.latitude, location.longitude, location.formattedAddress);
}

/** A button that opens a page, a call, a mail or a place on the map. */
export function UniversalLinkButton(props: UniversalLinkButtonProps) {
  const { link, location, type = 'web', title, subtitle, iconName, buttonType = 'list' } = props;
  if (!link && !location) return null;
  const open = () => {
    const address = addressOf(props);
    if (address) void openExternal(address);
  };
  if (buttonType === 'tile')
    return (
      <Button styleName="stacked clear tight" onPress={open}>
        <Icon name={iconName ?? ICONS[type]} />
        <Text>{title}</Text>
      </Button>
    );
  return (
    <TouchableOpacity onPress={open}>
      <Divider styleName="line" />
      <Row>
        <Icon name={iconName ?? ICONS[type]} styleName="indicator" />
        <View styleName="vertical">
          {!!title && <Subtitle>{title}</Subtitle>}
          {!!subtitle && <Text numberOfLines={1}>{subtitle}</Text>}
        </View>
        <Icon name="right-arrow" styleName="indicator disclosure" />
      </Row>
      <Divider styleName="line" />
    </TouchableOpacity>
  );
}
