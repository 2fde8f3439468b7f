import type { JsonBodyType } from 'msw';
import { memory } from '../../memory';
import { at, document } from '../../service';
import { forMember } from '../auth';

type Choices = Readonly<Record<string, boolean>>;

const DEFAULTS: Choices = {
  commentsOnMyStatuses: true,
  likesOnMyStatuses: true,
  taggedOnStatuses: true,
  commentsOnCommentedStatuses: false,
  commentsOnLikedStatuses: false,
};

const saved = memory<Readonly<Record<string, Choices>>>('social-settings', {});

const path = '/mavlin.social/v1/users/:user/settings/:id?';

const describe = (id: string, attributes: JsonBodyType) =>
  document({ type: 'mavlin.social.settings', id, attributes });

const change = forMember(async (member, { request }) => {
  const { attributes } = ((await request.json()) as { data: { attributes: Choices } }).data;
  await saved.change((all) => ({
    ...all,
    [member.id]: { ...DEFAULTS, ...all[member.id], ...attributes },
  }));

  return describe(member.id, (await saved.read())[member.id]!);
});

/** What each member wants notifications for. */
export const settings = [
  at('cloud').get(
    path,
    forMember(async ({ id }) => describe(id, (await saved.read())[id] ?? DEFAULTS)),
  ),
  at('cloud').post(path, change),
  at('cloud').patch(path, change),
];
