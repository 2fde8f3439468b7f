import {
  configureStore,
  createEntityAdapter,
  createSlice,
  type PayloadAction,
} from '@reduxjs/toolkit';
import { combineReducers } from '@mavlin/reducers';
import {
  collection,
  enableVorsa,
  getCollection,
  loaded,
  storage,
  type Collection,
  type Item,
  type ResourceDocument,
} from '@mavlin/vorsa-io';
import { Jsona } from 'jsona';
import { legacy_createStore } from 'redux';
import type { Result } from './result';
import { ARTICLES, articlesDocument, AUTHORS, CATEGORIES, IMAGES } from './support/articles';
import { inTurn, time } from './support/inTurn';

type Article = Item<{
  title: string;
  image: { url: string };
  author: { name: string };
  categories: readonly { name: string }[];
}>;

/** Puts a document into a store and reads its articles as a list screen does. */
type Load = (document: ResourceDocument) => readonly Article[];

function ourStore(): Load {
  const store = legacy_createStore(
    enableVorsa(
      combineReducers({
        articles: storage(ARTICLES),
        images: storage(IMAGES),
        authors: storage(AUTHORS),
        categories: storage(CATEGORIES),
        latest: collection<Article>(ARTICLES, 'latest'),
      }),
    ),
  );

  return (document) => {
    store.dispatch(loaded(document, ARTICLES, 'latest'));
    const state = store.getState() as { latest: Collection<Article> };
    return getCollection(state.latest, state);
  };
}

/** The same with well-known libraries: Jsona reads the document, Redux Toolkit stores it. */
function rivalStore(): Load {
  const adapter = createEntityAdapter<Article>();
  const slice = createSlice({
    name: 'articles',
    initialState: adapter.getInitialState(),
    reducers: {
      received: (state, action: PayloadAction<readonly Article[]>) => {
        adapter.setAll(state as never, action.payload);
      },
    },
  });

  const store = configureStore({ reducer: slice.reducer });
  const { selectAll } = adapter.getSelectors();
  const reader = new Jsona();

  return (document) => {
    store.dispatch(
      slice.actions.received(reader.deserialize(document as never) as unknown as Article[]),
    );
    return selectAll(store.getState());
  };
}

/** Reads the fields that a row shows, so that a store gains nothing by reading them lazily. */
function show(articles: readonly Article[]): void {
  let length = 0;
  for (const { title, image, author, categories } of articles) {
    length += title.length + image.url.length + author.name.length + categories[1]!.name.length;
  }

  if (length < 100_000) throw new Error('The articles did not arrive.');
}

export default async function loadArticles(): Promise<Result[]> {
  const text = articlesDocument(5000);
  const first = (makeStore: () => Load) => () => {
    const load = makeStore();
    const document = JSON.parse(text) as ResourceDocument;

    return time(() => {
      show(load(document));
    });
  };

  const again = (load: Load) => {
    let lap = 0;
    return () => {
      const document = JSON.parse(
        text.replace('Article 7"', `Changed ${++lap}"`),
      ) as ResourceDocument;

      return time(() => {
        show(load(document));
      });
    };
  };

  return [
    {
      name: '5,000 articles into the store and back',
      ...inTurn(first(ourStore), first(rivalStore), { laps: 15 }),
      limit: 1,
      unit: 'ms',
    },
    {
      name: 'the same articles again, one of them changed',
      ...inTurn(again(ourStore()), again(rivalStore()), { laps: 15 }),
      limit: 1,
      unit: 'ms',
    },
  ];
}
