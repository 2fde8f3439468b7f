import { HttpResponse } from 'msw';
import { urlOf } from '../hosts';
import { memory } from '../memory';
import { at, document, errorResponse } from '../service';
import { forMember } from './auth';

/** The files that members have uploaded, by their key. */
const uploads = memory<Readonly<Record<string, ArrayBuffer>>>('uploads', {});

const POLICY = {
  acl: 'public-read',
  policy: 'sample',
  'x-amz-credential': 'sample',
  'x-amz-algorithm': 'sample',
  'x-amz-date': 'sample',
  'x-amz-signature': 'sample',
};

/**
 * Uploads of images for profiles and posts: a first request gets the URL and the form fields, a
 * second one sends the file. They last as long as the browser keeps them.
 */
export const assets = [
  at('apps').post(
    '/v1/asset-policies',
    forMember(async (_member, { request }) => {
      const { data } = (await request.json()) as {
        data: { attributes: { path: string; contentType: string } };
      };
      const { path, contentType } = data.attributes;
      const key = encodeURIComponent(path);
      const signedRequest = {
        endpoint: `${urlOf('assets')}/uploads`,
        formData: { ...POLICY, key, 'Content-Type': contentType },
      };

      return document({
        type: 'mavlin.core.asset-policies',
        id: key,
        attributes: { signedRequest },
      });
    }),
  ),

  at('assets').post('/uploads', async ({ request }) => {
    const form = (await request.formData()) as unknown as ReadonlyMap<string, unknown>;
    const file = form.get('file') as Blob;
    const key = String(form.get('key'));
    if (form.get('Policy') !== POLICY.policy) return errorResponse(403, 'assets_policy_invalid');
    const bytes = await new Response(file).arrayBuffer();
    await uploads.change((all) => ({ ...all, [key]: bytes }));

    return new HttpResponse(null, {
      status: 204,
      headers: { Location: `${urlOf('assets')}/uploads/${key}` },
    });
  }),

  at('assets').get('/uploads/:key', async ({ params }) => {
    const bytes = (await uploads.read())[encodeURIComponent(String(params['key']))];
    return bytes
      ? new HttpResponse(bytes, { headers: { 'Content-Type': 'image/png' } })
      : errorResponse(404, 'assets_notFound');
  }),
];
