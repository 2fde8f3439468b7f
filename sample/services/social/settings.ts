import type { JsonBodyType } from 'msw';
import { memory } from '../../memory';
import { at, document, refusal } from '../../service';
import { getSender } from '../auth';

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

async function change({ request }: { request: Request }): Promise<Response> {
  const sender = await getSender(request);
  if (!sender) return refusal(401, 'settings_auth_notAuthorized');
  const { attributes } = ((await request.json()) as { data: { attributes: Choices } }).data;
  await kept.change((all) => ({
    ...all,
    [sender.id]: { ...FIRST, ...all[sender.id], ...attributes },
  }));

  return describe(sender.id, (await kept.read())[sender.id]!);
}

/** Of what each member wants to be told. */
export const settings = [
  at('cloud').get(address, async ({ request }) => {
    const sender = await getSender(request);
    return sender
      ? describe(sender.id, (await kept.read())[sender.id] ?? FIRST)
      : refusal(401, 'settings_auth_notAuthorized');
  }),
  at('cloud').post(address, change),
  at('cloud').patch(address, change),
];
