import './support/withoutMotion';
import type { ExtensionTable } from '@mavlin/core';
import { loadLazyScreens } from '@mavlin/ui';
import { goBack } from 'mavlin.navigation';
import { getResponse } from 'msw';
import { buildApp } from '../app/buildApp';
import { articles } from '../sample/articles/configuration';
import { contentIn } from '../sample/content';
import { handlers } from '../sample/services';
import { withShortcuts } from '../sample/withShortcuts';
import type { Result } from './result';
import { pause, slowDown } from './support/browser';
import { compared, inTurns, Phone, quick } from './support/Phone';
import { makePlainScreens } from './support/plainArticles';

const SLOWER = 6;
const LAPS = 21;
const LIMIT = 1.5;
/**
 * A slow phone renders a list in a few long frames, and one more or less changes the ratio by a
 * third: the same build has given 1.01 and 1.74.
 */
const LIST_LIMIT = 2;
/** The pause after each step, in milliseconds. */
const REST = 250;
const OURS = 'compact list';
const RIVAL = 'plain list';
const FIRST_WORDS = 'In thirteen weeks';
/** Categories whose articles are not loaded yet. */
const UNSEEN = ['2536379', '2536405', '2536423', '2536425', '2804104', '2536421', '3317599'];

/** Starts the app with two lists of the same articles: its own, and one of plain views. */
async function openApp(): Promise<{ phone: Phone; titles: readonly string[] }> {
  const shown = (await contentIn.en())['mavlin.news.articles']!.filter(({ categories }) =>
    categories.includes('2536400'),
  );
  const plain = { title: RIVAL, canonicalName: 'bench.plain.List' };
  const unseen = UNSEEN.map((category) =>
    articles(category, { list: 'CompactListArticlesScreen', listType: 'compact-list', category }),
  );
  const configuration = withShortcuts({
    title: 'Lists',
    canonicalName: 'mavlin.navigation.List',
    screens: [{ settings: { showText: true } }],
    children: [articles(OURS), plain, ...unseen],
  });

  globalThis.fetch = async (url, init) => {
    const request = new Request(url, init);
    if (request.url.includes('/configurations/')) return Response.json(configuration);
    return (await getResponse(handlers, request)) ?? Response.error();
  };

  const Root = buildApp({
    'bench.plain': { screens: makePlainScreens(shown) },
  } as unknown as ExtensionTable);
  const phone = new Phone(<Root />, goBack);
  await phone.sees(OURS);
  await loadLazyScreens();

  return { phone, titles: shown.map(({ title }) => title.toUpperCase()) };
}

/** The time until lists and articles are there, also beside plain React Native views. */
export default async function reading(): Promise<Result[]> {
  const { phone, titles } = await openApp();
  const skeletons: number[] = [];
  for (const category of UNSEEN) {
    skeletons.push(await phone.pressForSkeleton(category));
    await pause(2 * REST);
    phone.back();
    await pause(REST);
  }

  const visit = (name: string) => async () => {
    const list = await phone.press(name, ...titles);
    await pause(REST);
    const article = await phone.press(titles[0]!, FIRST_WORDS);
    for (let step = 0; step < 2; step++) {
      await pause(REST);
      phone.back();
    }

    await pause(REST);

    return { list, article };
  };

  const normalVisits = await inTurns(visit(OURS), visit(RIVAL));
  await slowDown(SLOWER);
  const slowVisits = await inTurns(visit(OURS), visit(RIVAL), LAPS);

  return [
    quick('a list seen for the first time, from the press to its skeleton', skeletons),
    quick(
      'a list seen before, from the press to all its rows',
      normalVisits.map(([{ list }]) => list),
    ),
    quick(
      'an article, from the press to its first paragraph',
      normalVisits.map(([{ article }]) => article),
    ),
    compared(
      'the same list on a slow phone, against plain views',
      LIST_LIMIT,
      slowVisits.map(([ours, rival]) => [ours.list, rival.list]),
    ),
    compared(
      'the same article on a slow phone, against plain views',
      LIMIT,
      slowVisits.map(([ours, rival]) => [ours.article, rival.article]),
    ),
  ];
}
