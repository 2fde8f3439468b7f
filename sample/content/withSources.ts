import { sources, type Source } from './sources';
import type { Article } from './types';

interface Texts {
  /** In which dates are written. */
  locale: string;
  title: string;
  checked: (day: string) => string;
  /** Nothing public was found that covers the article. */
  unchecked: string;
  /** Stands above the pages that nobody could open yet. */
  notCompared: string;
  unread: string;
}

const english: Texts = {
  locale: 'en-GB',
  title: 'Sources',
  checked: (day) => `Last checked against them on ${day}.`,
  unchecked: 'No public source has been found for this article yet.',
  notCompared: 'More pages about this, not compared with the article yet:',
  unread: 'Written for this app. No midwife has read it yet.',
};

const textsIn: Readonly<Record<string, Texts>> = {
  en: english,
  sv: {
    locale: 'sv',
    title: 'Källor',
    checked: (day) => `Senast jämförd med dem den ${day}.`,
    unchecked: 'Det finns ingen offentlig källa för den här artikeln än.',
    notCompared: 'Fler sidor om ämnet, som artikeln inte har jämförts med än:',
    unread: 'Skriven för den här appen. Ingen barnmorska har läst den än.',
  },
  es: {
    locale: 'es',
    title: 'Fuentes',
    checked: (day) => `Comparado con ellas por última vez el ${day}.`,
    unchecked: 'Todavía no hay una fuente pública para este artículo.',
    notCompared: 'Más páginas sobre el tema, con las que todavía no se ha comparado este artículo:',
    unread: 'Escrito para esta app. Ninguna comadrona lo ha leído todavía.',
  },
  hi: {
    locale: 'hi',
    title: 'स्रोत',
    checked: (day) => `आखिरी बार ${day} को इनसे मिलाकर देखा गया।`,
    unchecked: 'इस लेख के लिए अभी कोई सार्वजनिक स्रोत नहीं मिला है।',
    notCompared: 'इसी विषय के और पेज, जिनसे यह लेख अभी मिलाकर नहीं देखा गया है:',
    unread: 'यह लेख इसी ऐप के लिए लिखा गया है। इसे अभी किसी नर्स ने नहीं पढ़ा है।',
  },
  bn: {
    locale: 'bn',
    title: 'সূত্র',
    checked: (day) => `শেষবার এগুলোর সঙ্গে মিলিয়ে দেখা হয়েছে: ${day}।`,
    unchecked: 'এই লেখার জন্য এখনো কোনো প্রকাশ্য সূত্র পাওয়া যায়নি।',
    notCompared: 'এই বিষয়ে আরও পাতা, যেগুলোর সঙ্গে লেখাটা এখনো মিলিয়ে দেখা হয়নি:',
    unread: 'এই অ্যাপের জন্য লেখা। এখনো কোনো মিডওয়াইফ এটা পড়েননি।',
  },
};

const dayIn = (locale: string, day: string): string =>
  new Date(day).toLocaleDateString(locale, { dateStyle: 'long', timeZone: 'UTC' });

const listOf = (pages: readonly Source[]): string =>
  `<ul>${pages
    .map(
      ({ publisher, title, address }) => `<li><a href="${address}">${publisher}: ${title}</a></li>`,
    )
    .join('')}</ul>`;

/** The article with its sources below the text, as it is read. */
export function withSources(
  { sources: ids, checkedOn, ...article }: Article,
  language: string,
): Article {
  if (!ids) return article;

  const { locale, title, checked, unchecked, notCompared, unread } = textsIn[language] ?? english;
  const pages: readonly Source[] = ids.map((id) => sources[id]);
  const compared = pages.filter(({ isUnopened }) => !isUnopened);
  const others = pages.filter(({ isUnopened }) => isUnopened);

  const ending = checkedOn
    ? `${listOf(compared)}<p>${checked(dayIn(locale, checkedOn))} ${unread}</p>`
    : `<p>${others.length ? '' : `${unchecked} `}${unread}</p>`;
  const more = others.length ? `<p>${notCompared}</p>${listOf(others)}` : '';

  return { ...article, body: `${article.body}<h2>${title}</h2>${ending}${more}` };
}
