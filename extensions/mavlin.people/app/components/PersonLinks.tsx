import { I18n } from '@mavlin/core';
import { Button, Icon, Text, View, type IconName } from '@mavlin/ui';
import { openLink, openURL } from 'mavlin.web-view';
import { ext } from '../ext';
import { fullNameOf, type Person } from '../state';

interface Link {
  icon: IconName;
  label: string;
  address: string;
}

/** The ways to a person, as far as there are any. */
function linksOf({
  websiteUrl,
  phone,
  email,
  twitterPageUrl,
  linkedinProfileUrl,
  facebookProfileUrl,
}: Person): readonly Link[] {
  const all = [
    { icon: 'web', label: I18n.t('mavlin.cms.websiteButton'), address: websiteUrl },
    { icon: 'call', label: I18n.t('mavlin.cms.phoneButton'), address: phone && `tel:${phone}` },
    { icon: 'tweet', label: 'X (Twitter)', address: twitterPageUrl },
    { icon: 'linkedin', label: 'LinkedIn', address: linkedinProfileUrl },
    { icon: 'facebook', label: 'Facebook', address: facebookProfileUrl },
    { icon: 'email', label: I18n.t('mavlin.cms.emailButton'), address: email && `mailto:${email}` },
  ];

  return all.filter((link): link is Link => !!link.address);
}

/** Calls and mails have apps of their own; a page opens within this one. */
function open(address: string, title: string): void {
  if (/^(tel|mailto):/.test(address)) openLink(address);
  else openURL(address, title);
}

/** A button for each way to a person. */
export function PersonLinks({ person }: { person: Person }) {
  const name = fullNameOf(person);

  return (
    <View
      role="group"
      aria-label={I18n.t(ext('waysToReach'), { name })}
      styleName="horizontal wrap h-center md-gutter-bottom"
    >
      {linksOf(person).map(({ icon, label, address }) => (
        <Button key={icon} styleName="stacked clear tight" onPress={() => open(address, name)}>
          <Icon name={icon} />
          <Text>{label}</Text>
        </Button>
      ))}
    </View>
  );
}
