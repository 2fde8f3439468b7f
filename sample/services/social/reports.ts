import { memory } from '../../memory';
import { at, document, errorResponse } from '../../service';

/** By the ids that the app has made. */
const saved = memory<Readonly<Record<string, object>>>('reports', {});

const path = '/mavlin.social/v1/reports';

const describe = (id: string, attributes: object) =>
  document({ type: 'mavlin.social.reports', id, attributes: { ...attributes } });

/** Reports of members. The app can check whether one has arrived. */
export const reports = [
  at('cloud').post(path, async ({ request }) => {
    const { id, attributes } = (
      (await request.json()) as { data: { id: string; attributes: object } }
    ).data;
    await saved.change((all) => ({ ...all, [id]: attributes }));

    return describe(id, attributes);
  }),
  at('cloud').get(`${path}/:id`, async ({ params }) => {
    const id = params['id']!;
    const report = (await saved.read())[id];

    return report ? describe(id, report) : errorResponse(404, 'social_report_notFound');
  }),
];
