import { delay, HttpResponse } from 'msw';
import { ownFile } from '../../ownFile';
import { at, type Question } from '../../service';
import { languageOf } from '../content/language';
import { profile, shop, story, visit } from './found';
import { calling, help } from './help';
import { page } from './page';
import { policy } from './policies';
import { stranger } from './stranger';

const www = at('www');

/** The links of a page lead to others in its language, those to files stay as they are. */
const withLanguage = (html: string, language: string): string =>
  html.replace(/(href="\/[^"#?.]*)(?=["#])/g, `$1?language=${language}`);

type Page = string | Promise<string>;

/** Shows a page in the language of whoever asks. */
const show =
  (write: (language: string, question: Question) => Page, status = 200) =>
  async (question: Question) => {
    const language = languageOf(question.request);
    const html = withLanguage(await write(language, question), language);
    return HttpResponse.html(html, { status });
  };

/** The app's own web site, as far as the app leads there, and the odd pages that every web has. */
export const site = [
  www.get(
    '/',
    show(() =>
      page(
        'Nuvelle',
        '<p>The companion for pregnancy and the first year. You are holding it in your hands.</p><p><a href="/help">Help</a></p>',
      ),
    ),
  ),
  www.get('/help', show(help)),
  www.get('/help/calling', show(calling)),
  www.get(
    '/privacy',
    show((language) => policy('privacy', language)),
  ),
  www.get(
    '/terms',
    show((language) => policy('terms', language)),
  ),
  www.get('/birth-plan.pdf', () => ownFile('files/birth-plan.pdf')),
  www.get(
    '/articles/:id',
    show((language, { params }) => story(params['id']!, language)),
  ),
  www.get(
    '/shop/:id',
    show((language, { request, params }) =>
      shop(params['id']!, request.headers.has('authorization'), language),
    ),
  ),
  www.get(
    '/people/:id/:network?',
    show((language, { params }) => profile(params['id']!, language)),
  ),
  www.get(
    '/concerts/:id',
    show(() =>
      page(
        'You are invited',
        `
    <p class="lead">Forty-five minutes, soft light, mats on the floor.</p>
    <p>Come late, leave early, feed and change wherever you sit. Who cries is no disturbance: the musicians have children.</p>
    <p>Entry is free. Prams stay in the hall, and sleeping babies stay where they sleep.</p>`,
      ),
    ),
  ),
  www.get(
    '/visit/:id/:network?',
    show((language, { params }) => visit(params['id']!, language)),
  ),
  www.get('/never', async () => {
    await delay('infinite');
  }),
  // It says back what the app has sent: the address, and whom it names.
  www.get(
    '/echo/*',
    show((_language, { request }) =>
      page(
        'You asked for',
        `<p>${request.url.replace(/&/g, '&amp;').replace(/</g, '&lt;')}</p><p>${request.headers.get('authorization') ?? 'Nobody is named.'}</p>`,
      ),
    ),
  ),
  www.get('/stranger', ({ request }) => stranger(request.url)),
  www.get(
    '*',
    show(
      () =>
        page(
          'There is no such page',
          '<p>It may have moved. <a href="/help">Perhaps this helps.</a></p>',
        ),
      404,
    ),
  ),
];
