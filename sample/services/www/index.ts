import { delay, HttpResponse } from 'msw';
import { ownFile } from '../../ownFile';
import { at } from '../../service';
import { profile, shop, story, visit } from './found';
import { calling, help } from './help';
import { page } from './page';
import { policy } from './policies';
import { stranger } from './stranger';
import { withLetters } from './withLetters';

const www = at('www');

const answer = async (html: string | Promise<string>, status = 200) =>
  HttpResponse.html(await withLetters(await html), { status });

/** The app's own web site, as far as the app leads there, and the odd pages that every web has. */
export const site = [
  www.get('/', () =>
    answer(
      page(
        'Nuvelle',
        '<p>The companion for pregnancy and the first year. You are holding it in your hands.</p><p><a href="/help">Help</a></p>',
      ),
    ),
  ),
  www.get('/help', () => answer(help())),
  www.get('/help/calling', () => answer(calling())),
  www.get('/privacy', () => answer(policy('privacy'))),
  www.get('/terms', () => answer(policy('terms'))),
  www.get('/birth-plan.pdf', () => ownFile('files/birth-plan.pdf')),
  www.get('/articles/:id', ({ params }) => answer(story(String(params['id'])))),
  www.get('/shop/:id', ({ request, params }) =>
    answer(shop(String(params['id']), request.headers.has('authorization'))),
  ),
  www.get('/people/:id/:network?', ({ params }) => answer(profile(String(params['id'])))),
  www.get('/concerts/:id', () =>
    answer(
      page(
        'You are invited',
        `
    <p class="lead">Forty-five minutes, soft light, mats on the floor.</p>
    <p>Come late, leave early, feed and change wherever you sit. Who cries is no disturbance: the musicians have children.</p>
    <p>Entry is free. Prams stay in the hall, and sleeping babies stay where they sleep.</p>`,
      ),
    ),
  ),
  www.get('/visit/:id/:network?', ({ params }) => answer(visit(String(params['id'])))),
  www.get('/never', async () => {
    await delay('infinite');
  }),
  // It says back what the app has sent: the address, and whom it names.
  www.get('/echo/*', ({ request }) =>
    answer(
      page(
        'You asked for',
        `<p>${request.url.replace(/&/g, '&amp;').replace(/</g, '&lt;')}</p><p>${request.headers.get('authorization') ?? 'Nobody is named.'}</p>`,
      ),
    ),
  ),
  www.get('/stranger', ({ request }) => stranger(request.url)),
  www.get('*', () =>
    answer(
      page(
        'There is no such page',
        '<p>It may have moved. <a href="/help">Perhaps this helps.</a></p>',
      ),
      404,
    ),
  ),
];
