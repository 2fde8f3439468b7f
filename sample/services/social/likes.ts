import { memory } from '../../memory';
import { at, document } from '../../service';
import { forMember, getSender } from '../auth';

/** The ids of the accounts that like an item, by its id. */
const likers = memory<Readonly<Record<string, readonly string[]>>>('likes', {});
const path = '/mavlin.social/v1/realms/:realm/resources/:id';

/** Made-up likes of other members, always as many for the same id. */
const othersWhoLike = (id: string): number => parseInt(id.slice(0, 4), 16) % 24 || 0;

async function describe(id: string, reader?: string): Promise<Response> {
  const likes = (await likers.read())[id] ?? [];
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
    await likers.change((all) => ({
      ...all,
      [id]: [...(all[id] ?? []).filter((one) => one !== reader), ...(liked ? [reader] : [])],
    }));

    return describe(id, reader);
  });

/** Likes of articles, podcasts and other items. */
export const likes = [
  at('cloud').get(path, async ({ request, params }) =>
    describe(params['id']!, (await getSender(request))?.id),
  ),
  at('cloud').post(`${path}/actions/like`, change(true)),
  at('cloud').post(`${path}/actions/unlike`, change(false)),
];
