import { delay, HttpResponse } from 'msw';
import { at } from '../../service';
import { profile, shop, story } from './found';
import { calling, help } from './help';
import { page } from './page';

const www = at('www');
const show = (html: string | (() => Promise<string>)) => async () => HttpResponse.html(typeof html === 'string' ? html : await html());

/** The app's own web site, as far as the app leads there, and the odd pages that every web has. */
export const site = [
  www.get('/', show(page('Nuvelle', '<p>The companion for pregnancy and the first year. You are holding it in your hands.</p><p><a href="/help">Help</a></p>'))),
  www.get('/help', show(help)),
  www.get('/help/calling', show(calling)),
  www.get('/birth-plan.pdf', () => fetch('/sample/files/birth-plan.pdf')),
  www.get('/articles/:id', async ({ params }) => HttpResponse.html(await story(String(params['id'])))),
  www.get('/shop/:id', async ({ request, params }) => HttpResponse.html(await shop(String(params['id']), request.headers.has('authorization')))),
  www.get('/people/:id/:network?', async ({ params }) => HttpResponse.html(await profile(String(params['id'])))),
  www.get('/never', async () => { await delay('infinite'); }),
  // It says back what the app has sent: the address, and whom it names.
  www.get('/echo/*', ({ request }) => HttpResponse.html(page('You asked for', `<p>${request.url.replace(/&/g, '&amp;').replace(/</g, '&lt;')}</p><p>${request.headers.get('authorization') ?? 'Nobody is named.'}</p>`))),
  www.get('*', () => HttpResponse.html(page('There is no such page', '<p>It may have moved. <a href="/help">Perhaps this helps.</a></p>'), { status: 404 })),
];
