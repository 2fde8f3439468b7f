import { I18n } from '@mavlin/core';
import { Button, Icon, Text, View, type IconName } from '@mavlin/ui';
import { openLink, openURL } from 'mavlin.web-view';
import { ext } from '../ext';
import { fullNameOf, type Person } from '../state';

interface Link {
  icon: IconName;
  label: string;
  url: string;
}

/** Returns the links and contacts of a person, without empty ones. */
function getLinks({
  websiteUrl,
  phone,
  email,
  twitterPageUrl,
  linkedinProfileUrl,
  facebookProfileUrl,
}: Person): readonly Link[] {
  const all = [
    { icon: 'web', label: I18n.t('mavlin.cms.websiteButton'), url: websiteUrl },
    { icon: 'call', label: I18n.t('mavlin.cms.phoneButton'), url: phone && `tel:${phone}` },
    { icon: 'tweet', label: 'X (Twitter)', url: twitterPageUrl },
    { icon: 'linkedin', label: 'LinkedIn', url: linkedinProfileUrl },
    { icon: 'facebook', label: 'Facebook', url: facebookProfileUrl },
    { icon: 'email', label: I18n.t('mavlin.cms.emailButton'), url: email && `mailto:${email}` },
  ];

  return all.filter((link): link is Link => !!link.url);
}

/** Opens websites inside the app, and calls and emails in the apps of the device. */
function open(url: string, title: string): void {
  if (/^(tel|mailto):/.test(url)) openLink(url);
  else openURL(url, title);
}

/** A button for each link and contact of a person. */
export function PersonLinks({ person }: { person: Person }) {
  const name = fullNameOf(person);

  return (
    <View
      role="group"
      aria-label={I18n.t(ext('waysToReach'), { name })}
      styleName="horizontal wrap h-center md-gutter-bottom"
    >
      {getLinks(person).map(({ icon, label, url }) => (
        <Button key={icon} styleName="stacked clear tight" onPress={() => open(url, name)}>
          <Icon name={icon} />
          <Text>{label}</Text>
        </Button>
      ))}
    </View>
  );
}
