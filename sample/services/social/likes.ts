import { memory } from '../../memory';
import { at, document } from '../../service';
import { forMember, getSender } from '../auth';

/** The ids of accounts by what they like: an article, a podcast. */
const kept = memory<Readonly<Record<string, readonly string[]>>>('likes', {});
const address = '/mavlin.social/v1/realms/:realm/resources/:id';

/** Before anybody has liked it here, some others have. */
const othersWhoLike = (id: string): number => parseInt(id.slice(0, 4), 16) % 24 || 0;

async function describe(id: string, reader?: string): Promise<Response> {
  const likes = (await kept.read())[id] ?? [];
  return document({
    type: 'mavlin.social.resources',
    id,
    attributes: {
      liked: !!reader && likes.includes(reader),
      likesCount: othersWhoLike(id) + likes.length,
    },
  });
}

const change = (liked: boolean) =>
  forMember(async ({ id: reader }, { params }) => {
    const id = params['id']!;
    await kept.change((all) => ({
      ...all,
      [id]: [...(all[id] ?? []).filter((one) => one !== reader), ...(liked ? [reader] : [])],
    }));

    return describe(id, reader);
  });

/** What the members think of the items of other extensions. */
export const likes = [
  at('cloud').get(address, async ({ request, params }) =>
    describe(params['id']!, (await getSender(request))?.id),
  ),
  at('cloud').post(`${address}/actions/like`, change(true)),
  at('cloud').post(`${address}/actions/unlike`, change(false)),
];
