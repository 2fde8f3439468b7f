import type { JsonBodyType } from 'msw';
import { memory } from '../../memory';
import { at, document } from '../../service';
import { forMember } from '../auth';

type Choices = Readonly<Record<string, boolean>>;

const FIRST: Choices = {
  commentsOnMyStatuses: true,
  likesOnMyStatuses: true,
  taggedOnStatuses: true,
  commentsOnCommentedStatuses: false,
  commentsOnLikedStatuses: false,
};

const kept = memory<Readonly<Record<string, Choices>>>('social-settings', {});

const address = '/mavlin.social/v1/users/:user/settings/:id?';

const describe = (id: string, attributes: JsonBodyType) =>
  document({ type: 'mavlin.social.settings', id, attributes });

const change = forMember(async (member, { request }) => {
  const { attributes } = ((await request.json()) as { data: { attributes: Choices } }).data;
  await kept.change((all) => ({
    ...all,
    [member.id]: { ...FIRST, ...all[member.id], ...attributes },
  }));

  return describe(member.id, (await kept.read())[member.id]!);
});

/** Of what each member wants to be told. */
export const settings = [
  at('cloud').get(
    address,
    forMember(async ({ id }) => describe(id, (await kept.read())[id] ?? FIRST)),
  ),
  at('cloud').post(address, change),
  at('cloud').patch(address, change),
];
