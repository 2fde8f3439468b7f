import type { User } from 'mavlin.auth';
import type { SocialUser } from '../state';

const text = (value: unknown): string => (typeof value === 'string' ? value : '');

/** The name under which others read what she writes. */
export const resolveUsername = ({ profile }: User): string =>
  profile?.nick || profile?.firstName || 'someone';

/** Her whole name, which her profile holds in one field or in two. */
export const getWholeName = ({
  profile: { name, firstName = '', lastName = '' } = {},
}: User): string => name || `${firstName} ${lastName}`.trim();

/** The signed-in user as she stands among those who like something. */
export function adaptUserForSocialActions(user: User): SocialUser {
  const { legacyId, profile = {} } = user;
  const first_name = text(profile.firstName);
  const last_name = text(profile.lastName);
  return {
    id: Number(legacyId ?? -1),
    name: `${first_name} ${last_name}`.trim() || text(profile.name),
    first_name,
    last_name,
    screen_name: resolveUsername(user),
    profile_image_url: text(profile.image),
    email: text(profile['username']),
  };
}

/**
 * Whether two legacy ids name one member: some services write them as text. Nobody is nobody's own.
 */
export const isSameMember = (
  one: string | number | undefined,
  other: string | number | undefined,
): boolean => one !== undefined && String(one) === String(other);

/** The form in which the list of members takes those who like a status. */
export const adaptSocialUserForProfileScreen = ({
  id,
  first_name,
  screen_name,
  profile_image_url,
}: SocialUser) =>
  ({
    id: String(id),
    legacyId: id,
    profile: { nick: screen_name || first_name, image: profile_image_url },
  }) as User;
