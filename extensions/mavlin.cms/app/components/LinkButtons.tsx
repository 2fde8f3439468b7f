import { I18n, type OwnTextKey } from '@mavlin/core';
import { ext } from '../ext';
import type { ContentLocation } from '../maps/location';
import { UniversalLinkButton, type UniversalLinkButtonProps } from './UniversalLinkButton';

type Look = Pick<UniversalLinkButtonProps, 'type' | 'iconName'> & {
  text: OwnTextKey<'mavlin.cms'>;
};

const looks = {
  web: { iconName: 'web', text: 'websiteButton' },
  mail: { type: 'mail', text: 'emailButton' },
  phone: { type: 'phone', text: 'phoneButton' },
  twitter: { iconName: 'tweet', text: 'twitterButton' },
  instagram: { iconName: 'instagram', text: 'instagramButton' },
  facebook: { iconName: 'facebook', text: 'facebookButton' },
  tiktok: { iconName: 'tiktok', text: 'tiktokButton' },
  linkedin: { iconName: 'linkedin', text: 'linkedInButton' },
} satisfies Readonly<Record<string, Look>>;

type LinkName = keyof typeof looks;

/** The websites, profiles and contacts of an item of content. */
export type ContentLinks = Readonly<Partial<Record<LinkName, string | null>>>;

interface Props {
  links: ContentLinks;
  order?: readonly LinkName[];
  location?: ContentLocation | null;
  buttonType?: UniversalLinkButtonProps['buttonType'];
}

/** A button for the directions to the location, and one for each link that is not empty. */
export const LinkButtons = ({
  links,
  order = Object.keys(looks) as LinkName[],
  location,
  buttonType,
}: Props) => (
  <>
    {location && (
      <UniversalLinkButton
        type="location"
        location={location}
        title={I18n.t(ext('directionsButton'))}
        subtitle={location.formattedAddress}
      />
    )}
    {order.map((name) => {
      const { text, ...look }: Look = looks[name];
      return (
        <UniversalLinkButton
          key={name}
          {...look}
          link={links[name]}
          title={I18n.t(ext(text))}
          subtitle={links[name]}
          buttonType={buttonType}
        />
      );
    })}
  </>
);
