import { Button, Icon, Text, View } from '@mavlin/ui';
import { openLink, openURL } from 'mavlin.web-view';
import { fullNameOf, linksOf } from '../services/person';
import type { Person } from '../state';

/** Calls and mails have apps of their own; a page opens within this one. */
function open(address: string, title: string): void {
  if (/^(tel|mailto):/.test(address)) openLink(address);
  else openURL(address, title);
}

/** A button for each way to a person. */
export const PersonLinks = ({ person }: { person: Person }) => (
  <View styleName="horizontal wrap h-center md-gutter-bottom">
    {linksOf(person).map(({ icon, label, address }) => (
      <Button
        key={icon}
        styleName="stacked clear tight"
        onPress={() => open(address, fullNameOf(person))}
      >
        <Icon name={icon} />
        <Text>{label}</Text>
      </Button>
    ))}
  </View>
);
