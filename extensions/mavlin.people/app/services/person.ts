import { I18n } from '@mavlin/core';
import { openContentItem } from 'mavlin.cms';
import { ext } from '../ext';
import type { Person } from '../state';

export const fullNameOf = ({ firstName = '', lastName = '' }: Person): string =>
  `${firstName} ${lastName}`.trim();

export const openPerson = (person: Person): void => {
  openContentItem(ext('PeopleDetailsScreen'), person, fullNameOf(person));
};

interface Link {
  icon: string;
  label: string;
  address: string;
}

const text = (key: string) => I18n.t(`mavlin.cms.${key}`);

/** The ways to a person, as far as there are any. */
export function linksOf({
  websiteUrl,
  phone,
  email,
  twitterPageUrl,
  linkedinProfileUrl,
  facebookProfileUrl,
}: Person): readonly Link[] {
  const all = [
    { icon: 'web', label: text('websiteButton'), address: websiteUrl },
    { icon: 'call', label: text('phoneButton'), address: phone && `tel:${phone}` },
    { icon: 'tweet', label: 'X (Twitter)', address: twitterPageUrl },
    { icon: 'linkedin', label: 'LinkedIn', address: linkedinProfileUrl },
    { icon: 'facebook', label: 'Facebook', address: facebookProfileUrl },
    { icon: 'email', label: text('emailButton'), address: email && `mailto:${email}` },
  ];

  return all.filter((link): link is Link => !!link.address);
}
