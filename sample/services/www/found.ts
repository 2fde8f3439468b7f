import { contentIn, withSources, type Content, type Translation } from '../../content';
import { formatDollars } from '../content/prices';
import { urlInFrame } from '../media';
import { page } from './page';

const picture = (file = '') =>
  `<p><img src="${urlInFrame(file)}" alt="" style="width: 100%; border-radius: 10px"></p>`;

async function find<Type extends keyof Content>(type: Type, id: string, language: string) {
  const [english, own] = await Promise.all([contentIn.en(), contentIn[language]?.()]);
  const items: Content[Type] = english[type];
  const texts: Translation[Type] = own?.[type];
  const item = items?.find((one) => one.id === id);
  return item && { ...item, ...texts?.find((one) => one.id === id) };
}

/** The page of a book or a product in its shop. `isNamed`: the app has sent who visits it. */
export async function shop(id: string, isNamed: boolean, language: string): Promise<string> {
  const book = await find('mavlin.books.Books', id, language);
  const product = await find('mavlin.products.Products', id, language);
  const price = book?.price ?? product?.currentPrice;

  return page(
    book?.title ?? product?.name ?? 'Sold out',
    `
    ${picture(book?.image ?? product?.image)}
    <p><strong>${price === undefined ? '' : formatDollars(price, language)}</strong></p>
    <p class="urgent">${isNamed ? 'Good to see you again: delivery is free for you.' : 'Welcome.'} This shop is here to try the app with. Nothing can be ordered.</p>
  `,
  );
}

/** The page behind the links of a person. */
export async function profile(id: string, language: string): Promise<string> {
  const {
    firstName = 'Nobody',
    lastName = '',
    profession = '',
    image,
  } = (await find('mavlin.people.People', id, language)) ?? {};

  return page(
    `${firstName} ${lastName}`,
    `<p class="lead">${profession}</p>${picture(image)}<p>A page like this one is where the links of a person lead.</p>`,
  );
}

/** The page behind the links of a place, an event or "about us". */
export async function visit(id: string, language: string): Promise<string> {
  const found =
    (await find('mavlin.places.places', id, language)) ??
    (await find('mavlin.events.events', id, language)) ??
    (await find('mavlin.about.About', id, language));
  return page(
    found?.name ?? 'Nobody is here any more',
    `${picture(found?.image)}<p>A page like this one is where you read more, and say that you are coming.</p>`,
  );
}

/** Links to entries of the app, which a web page can't open. */
const ENTRY_LINKS = /<a href="[^"]*#[0-9a-f]{24}">(.*?)<\/a>/gs;

/** An article on the web site, for people who get its link and don't have the app. */
export async function story(id: string, language: string): Promise<string> {
  const article = await find('mavlin.news.articles', id, language);
  if (!article) return page('This article is gone', '', language);

  const { title, newsAuthor = '', image, body } = withSources(article, language);
  return page(
    title,
    `<p class="lead">${newsAuthor}</p>${picture(image)}${body.replace(ENTRY_LINKS, '$1')}`,
    language,
  );
}
