import { HttpResponse, type JsonBodyType } from 'msw';
import { at, errorResponse } from '../../service';
import { forMember, getSender, type Account } from '../auth';
import { likes } from './likes';
import { describe, posts, type Post } from './posts';
import { previewOf } from './previews';
import { reports } from './reports';
import { settings } from './settings';

const cms = at('cms');
const cloud = at('cloud');
const user = '/mavlin.social/v1/users/:user';
const json = (body: JsonBodyType) => HttpResponse.json(body);

/** One page of a list, with the URL of the next one. */
async function pageOf(all: readonly Post[], request: Request, size: number): Promise<Response> {
  const url = new URL(request.url);
  const start = Number(url.searchParams.get('skip') ?? 0);
  url.searchParams.set('skip', String(start + size));
  const data = await describe(all.slice(start, start + size), await getSender(request));
  return json({ data, paging: start + size < all.length ? { next: String(url) } : {} });
}

/** The id in a name such as "812.json". */
const idOf = (name: unknown): number => Number.parseInt(String(name), 10);

interface NewPost {
  text: string;
  imageUrl?: string;
}

const read = async (request: Request) => ((await request.json()) as { data: NewPost }).data;

async function write(
  { legacyId }: Account,
  { text, imageUrl }: NewPost,
  below?: number,
): Promise<Post> {
  const id = Math.max(...(await posts.read()).map((post) => post.id)) + 1;
  const post: Post = {
    id,
    from: legacyId,
    time: new Date().toISOString(),
    text,
    likes: [],
    ...(imageUrl && { attachment: imageUrl }),
    ...(below && { below }),
  };
  await posts.change((all) => (below ? [...all, post] : [post, ...all]));

  return post;
}

const like = (id: number, { legacyId }: Account, liked: boolean) =>
  posts.change((all) =>
    all.map((post) =>
      post.id === id
        ? {
            ...post,
            likes: [...(liked ? [legacyId] : []), ...post.likes.filter((one) => one !== legacyId)],
          }
        : post,
    ),
  );

/** The response to the writer of a new post. */
async function describeNew(post: Post, writer: Account): Promise<Response> {
  const [status] = await describe([post], writer);
  return json(status!);
}

/**
 * The members' wall: posts, comments and likes. They last as long as the browser keeps them.
 */
export const social = [
  cms.get('/api/statuses/public_timeline.json', async ({ request }) => {
    const from = new URL(request.url).searchParams.get('from_time') ?? '';
    return pageOf(
      (await posts.read()).filter(({ below, time }) => !below && time <= from),
      request,
      15,
    );
  }),
  cms.get('/api/statuses/replies.json', async ({ request }) => {
    const id = Number(new URL(request.url).searchParams.get('in_reply_to_status_id'));
    return pageOf(
      (await posts.read()).filter(({ below }) => below === id),
      request,
      10,
    );
  }),
  cms.get('/api/statuses/show/:id', async ({ request, params }) => {
    const [status] = await describe(
      (await posts.read()).filter(({ id }) => id === idOf(params['id'])),
      await getSender(request),
    );
    return status ? json(status) : errorResponse(404, 'social_status_notFound');
  }),
  cms.post('/api/statuses/destroy/:id', async ({ request, params }) => {
    const id = idOf(params['id']);
    const [status] = await describe(
      (await posts.read()).filter((post) => post.id === id),
      await getSender(request),
    );
    if (status?.deletable !== 'yes') return errorResponse(401, 'social_auth_notAuthorized');
    await posts.change((all) => all.filter((post) => post.id !== id && post.below !== id));

    return json(status);
  }),
  cms.post(
    '/api/favorites/destroy/:id',
    forMember(async (member, { params }) => {
      await like(idOf(params['id']), member, false);
      return json({ liked: false });
    }),
  ),

  cloud.post(
    `${user}/statuses`,
    forMember(async (member, { request }) =>
      describeNew(await write(member, await read(request)), member),
    ),
  ),
  cloud.post(
    `${user}/actions/comment/:id`,
    forMember(async (member, { request, params }) =>
      describeNew(await write(member, await read(request), idOf(params['id'])), member),
    ),
  ),
  cloud.post(
    `${user}/actions/like/:id`,
    forMember(async (member, { params }) => {
      await like(idOf(params['id']), member, true);
      return json({ liked: true });
    }),
  ),

  cloud.get('/mavlin.social/v1/link-previews', async ({ request }) => {
    const preview = await previewOf(new URL(request.url).searchParams.get('url') ?? '');
    return preview ? json(preview) : errorResponse(404, 'social_preview_notFound');
  }),
  ...likes,
  ...reports,
  ...settings,
];
