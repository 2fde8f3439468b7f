import { delay, HttpResponse } from 'msw';
import { ownFile } from '../../ownFile';
import { at, type ResolverInfo } from '../../service';
import { languageOf } from '../content/language';
import { profile, shop, story, visit } from './found';
import { calling, help } from './help';
import { page } from './page';
import { policy } from './policies';
import { stranger } from './stranger';

const www = at('www');

/** Adds the page's language to its links to other pages. Links to files stay as they are. */
const withLanguage = (html: string, language: string): string =>
  html.replace(/(href="\/[^"#?.]*)(?=["#])/g, `$1?language=${language}`);

type Page = string | Promise<string>;

/** A resolver that sends a page in the language of the request. */
const show =
  (write: (language: string, info: ResolverInfo) => Page, status = 200) =>
  async (info: ResolverInfo) => {
    const language = languageOf(info.request);
    const html = withLanguage(await write(language, info), language);
    return HttpResponse.html(html, { status });
  };

/**
 * The pages of the app's web site that the app links to, and some odd ones to test the app with.
 */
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
  // Shows what the app has sent: the URL and the `Authorization` header.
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
