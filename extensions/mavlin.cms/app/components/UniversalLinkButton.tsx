import { openExternal, withScheme } from '@mavlin/device';
import {
  Button,
  Divider,
  Icon,
  Row,
  Subtitle,
  Text,
  TouchableOpacity,
  View,
  type IconName,
} from '@mavlin/ui';
import { directionsTo, type ContentLocation } from '../maps/location';

export const UNIVERSAL_LINK_TYPE = {
  WEB: 'web',
  PHONE: 'phone',
  EMAIL: 'mail',
  LOCATION: 'location',
} as const;

export const UNIVERSAL_LINK_BUTTON_TYPE = { LIST: 'list', TILE: 'tile' } as const;

type Values<T> = T[keyof T];

export interface UniversalLinkButtonProps {
  link?: string | null;
  location?: ContentLocation | null;
  type?: Values<typeof UNIVERSAL_LINK_TYPE>;
  title?: string;
  subtitle?: string | null;
  iconName?: IconName;
  buttonType?: Values<typeof UNIVERSAL_LINK_BUTTON_TYPE>;
  /** In place of leaving the app for it. */
  onPress?: () => void;
}

const ICONS = { web: 'web', mail: 'email', phone: 'call', location: 'pin' } as const;
const SCHEMES = { web: '', mail: 'mailto:', phone: 'tel:', location: '' };

/** Where two follow each other, their lines lie on one another. */
const JOINED = { marginTop: -1 };

function urlOf({ type = 'web', link, location }: UniversalLinkButtonProps): string | undefined {
  if (location && (type === 'location' || !link)) return directionsTo(location);
  return link ? withScheme(SCHEMES[type] + link) : undefined;
}

/**
 * A button that opens a page, a call, a mail or a place on the map. Without any of them there is
 * none.
 */
export function UniversalLinkButton(props: UniversalLinkButtonProps) {
  const { type = 'web', title, subtitle, iconName = ICONS[type], buttonType = 'list' } = props;
  const address = urlOf(props);
  if (!address) return null;

  const open =
    props.onPress ??
    (() => {
      openExternal(address).catch(console.warn);
    });

  if (buttonType === 'tile') {
    return (
      <Button styleName="stacked clear tight" onPress={open}>
        <Icon name={iconName} />
        <Text>{title}</Text>
      </Button>
    );
  }

  return (
    <TouchableOpacity onPress={open} style={JOINED}>
      <Divider styleName="line" />
      <Row>
        <Icon name={iconName} styleName="indicator" />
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
