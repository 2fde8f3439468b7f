import { memory } from '../../memory';
import { at, document, refusal } from '../../service';

/** As they came, by the id that the app has given each. */
const kept = memory<Readonly<Record<string, object>>>('reports', {});

const address = '/mavlin.social/v1/reports';

const describe = (id: string, attributes: object) =>
  document({ type: 'mavlin.social.reports', id, attributes: { ...attributes } });

/** What troubles members. Nobody reads it here, but the app can ask whether it has arrived. */
export const reports = [
  at('cloud').post(address, async ({ request }) => {
    const { id, attributes } = (
      (await request.json()) as { data: { id: string; attributes: object } }
    ).data;
    await kept.change((all) => ({ ...all, [id]: attributes }));

    return describe(id, attributes);
  }),
  at('cloud').get(`${address}/:id`, async ({ params }) => {
    const id = params['id']!;
    const report = (await kept.read())[id];

    return report ? describe(id, report) : refusal(404, 'social_report_notFound');
  }),
];
