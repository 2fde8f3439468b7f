import { Button, Icon, Text, View } from '@mavlin/ui';
import type { User } from 'mavlin.auth';
import { openNamedScreen } from 'mavlin.navigation';
import { shallowEqual, useSelector } from 'react-redux';
import { getContactWays } from '../services/contactWays';
import { text } from '../texts';

/** Buttons to call or to chat with a member, if the app has such extensions. */
export function ContactButtons({ user }: { user: User }) {
  const ways = useSelector(getContactWays, shallowEqual);
  if (!ways.length) return null;

  return (
    <View styleName="horizontal h-center">
      {ways.map(({ extension, screen, icon, title }) => (
        <Button
          key={extension}
          styleName="stacked clear"
          onPress={() => openNamedScreen(`${extension}.${screen}`, { user })}
        >
          <Icon name={icon} />
          <Text>{text(title)}</Text>
        </Button>
      ))}
    </View>
  );
}
