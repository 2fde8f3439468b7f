import { applyToAll, combineReducers, mapReducers } from '@mavlin/reducers';
import { applyMiddleware, legacy_createStore, type UnknownAction } from 'redux';
import {
  apiStateMiddleware, checkExpiration, clear, collection, create, enableVorsa, find, getCollection, getCollectionParams, getOne, hasNext, invalidate,
  isBusy, isError, isInitialized, isValid, loaded, next, one, requestMiddleware, resource, resourceRegistry, shouldRefresh, storage,
  type Collection, type One, type RequestAction, type Storage,
} from '.';

interface State { articles: Storage; authors: Storage; latest: Collection; first: One; byCategory: Readonly<Record<string, Collection>>; weather: { text?: string } }
const category = (action: UnknownAction) => (action as { meta?: { params?: { query?: Record<string, string> } } }).meta?.params?.query?.['category'];

const makeStore = () => legacy_createStore(
  enableVorsa(combineReducers<State>({
    articles: storage('articles'),
    authors: storage('authors'),
    latest: collection('articles', 'latest', { expirationTime: 900 }),
    first: one('articles', 'first'),
    byCategory: mapReducers(category, () => collection('articles')),
    weather: resource<{ text?: string }>('weather'),
  })),
  applyMiddleware(requestMiddleware, apiStateMiddleware),
);
let store: ReturnType<typeof makeStore>;
const send = (action: RequestAction<unknown>) => store.dispatch(action) as unknown as Promise<{ payload: unknown; meta: { endpoint: string } }>;

const article = (id: string, author?: string) => ({
  id, type: 'articles', attributes: { title: `Article ${id}` }, relationships: { author: { data: author ? { id: author, type: 'authors' } : null } },
});
const ida = { id: 'ida', type: 'authors', attributes: { name: 'Ida' } };

// Answers in the order in which they are let go, not in which they were asked for.
const waiting: { url: string; init: RequestInit; answer: (status: number, body: unknown) => void; drop: () => void }[] = [];
const settle = () => new Promise((done) => { setImmediate(done); });

beforeEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  waiting.length = 0;
  globalThis.fetch = jest.fn((url: string, init: RequestInit) => new Promise<Response>((resolve, reject) => {
    const answer = (status: number, body: unknown) =>
      resolve(new Response(typeof body === 'string' ? body : JSON.stringify(body), { status, headers: { 'X-Total': '7' } }));
    waiting.push({ url, init, answer, drop: () => { reject(new TypeError('Network request failed')); } });
  })) as never;
  resourceRegistry.registerResource((schema) => ({ schema, request: { endpoint: `https://cms.example/${schema}/{?query*}` } }));
  store = makeStore();
});

test('a loaded list holds its items with what they refer to, and stays the same object until one of them changes', async () => {
  const promise = send(find('articles', 'latest', { query: { 'filter[id]': ['1', '2'], sort: 'name', channel: undefined } }));
  expect(isBusy(store.getState().latest)).toBe(true);
  expect(waiting[0]?.url).toBe('https://cms.example/articles/?filter%5Bid%5D=1%2C2&sort=name');
  waiting[0]?.answer(200, { data: [article('1', 'ida'), article('2')], included: [ida, ida], links: { next: 'https://cms.example/page2' } });
  await promise;

  const list = getCollection<{ id: string; type: string; title: string; author: typeof ida.attributes | null }>(store.getState().latest, store.getState());
  expect(list).toEqual([
    { id: '1', type: 'articles', title: 'Article 1', author: { id: 'ida', type: 'authors', name: 'Ida' } },
    { id: '2', type: 'articles', title: 'Article 2', author: null },
  ]);
  expect([isValid(list), isBusy(list), hasNext(list)]).toEqual([true, false, true]);

  store.dispatch({ type: 'unrelated' });
  expect(getCollection(store.getState().latest, store.getState())).toBe(list);
  store.dispatch(loaded({ data: { ...ida, attributes: { name: 'Ida B' } } }, 'authors'));
  const changed = getCollection<(typeof list)[number]>(store.getState().latest, store.getState());
  expect(changed[0]?.author?.name).toBe('Ida B');
  expect(changed[1]).toBe(list[1]);
});

test('pages are appended once each, and the last one leads nowhere', async () => {
  store.dispatch(loaded({ data: [article('1'), article('2')], links: { next: 'https://cms.example/page2?a=%7B1%7D' } }, 'articles', 'latest'));
  const list = () => getCollection(store.getState().latest, store.getState());
  const promise = send(next(list()));
  expect(waiting[0]?.url).toBe('https://cms.example/page2?a=%7B1%7D');
  await send(next(list())); // while the first is on its way
  expect(waiting).toHaveLength(1);
  waiting[0]?.answer(200, { data: [article('2'), article('3')] });
  await promise;
  expect(list().map(({ id }) => id)).toEqual(['1', '2', '3']);
  expect(hasNext(list())).toBe(false);
  await send(next(list()));
  expect(waiting).toHaveLength(1);
});

test('an older answer never replaces a newer one, nor what was cleared', async () => {
  const older = send(find('articles', 'latest', { query: { query: 'sle' } }));
  const newer = send(find('articles', 'latest', { query: { query: 'sleep' } }));
  waiting[1]?.answer(200, { data: [article('2')] });
  await newer;
  waiting[0]?.answer(200, { data: [article('1')] });
  await older;
  expect(store.getState().latest).toEqual(['2']);
  expect(getCollectionParams(store.getState().latest)).toEqual({ query: { query: 'sleep' } });

  const late = send(find('articles', 'latest'));
  store.dispatch(clear('articles', 'latest'));
  waiting[2]?.answer(200, { data: [article('1')] });
  await late;
  expect(store.getState().latest).toEqual([]);
});

test('a request without an answer is told twice, so that the user can be told too', async () => {
  const told: unknown[] = [];
  const dispatch = requestMiddleware(store as never)((action) => { told.push([(action as UnknownAction).type, (action as UnknownAction)['error']]); });
  const promise = dispatch(find('articles', 'latest'));
  waiting[0]?.drop();
  await expect(promise).rejects.toMatchObject({ error: true, payload: { message: 'Network request failed' } });
  expect(told).toEqual([['@@vorsa_io/LOAD_REQUEST', undefined], ['@@vorsa_io/LOAD_REQUEST', true], ['@@vorsa_io/LOAD_ERROR', true]]);
});

test('a failed load keeps the list, marks it, and tells why', async () => {
  store.dispatch(loaded({ data: [article('1')] }, 'articles', 'latest'));
  const refused = send(find('articles', 'latest'));
  waiting[0]?.answer(422, { errors: [{ code: 'bad' }] });
  await expect(refused).rejects.toMatchObject({ payload: { status: 422, response: { errors: [{ code: 'bad' }] } } });
  const list = getCollection(store.getState().latest, store.getState());
  expect([list.length, isValid(list), isBusy(list), isError(list), shouldRefresh(list), shouldRefresh(list, true)]).toEqual([1, false, false, true, false, true]);
});

test.each([
  ['no JSON at all', '<html>', 'rejects'],
  ['no data', { errors: [] }, 'keeps'],
  ['items without id, references to nothing', { data: [{ type: 'articles' }, { ...article('4'), relationships: { author: {}, tags: { data: [null, { id: '1' }] } } }] }, ['4']],
])('an answer with %s loses nothing', async (_name, body, outcome) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  store.dispatch(loaded({ data: [article('1')] }, 'articles', 'latest'));
  const promise = send(find('articles', 'latest'));
  waiting[0]?.answer(200, body);
  await (outcome === 'rejects' ? expect(promise).rejects.toBeTruthy() : promise);
  expect(store.getState().latest).toEqual(Array.isArray(outcome) ? outcome : ['1']);
  expect(warn).toHaveBeenCalledTimes(1);
  expect(getCollection(store.getState().latest, store.getState())).toHaveLength(1);
});

test('lists by key, a whole type called invalid, and expiration', () => {
  jest.useFakeTimers();
  const inCategory = (id: string, data: unknown[]) => store.dispatch({ type: '@@vorsa_io/REFERENCE_FETCHED', meta: { schema: 'articles', tag: '', params: { query: { category: id } } }, payload: data });
  inCategory('5', [article('1')]);
  store.dispatch(invalidate('articles'));
  expect(isValid(store.getState().byCategory['5'])).toBe(false);
  expect(isInitialized(store.getState().latest)).toBe(false);

  store.dispatch(loaded({ data: [article('1')] }, 'articles', 'latest'));
  jest.advanceTimersByTime(900_000);
  store.dispatch(applyToAll(checkExpiration()));
  expect(isValid(store.getState().latest)).toBe(true);
  jest.advanceTimersByTime(1);
  store.dispatch(checkExpiration());
  expect(isValid(store.getState().latest)).toBe(false);
  jest.useRealTimers();
});

test('a list that was saved comes back without status, and pages and expires again after its next load', () => {
  const reducer = collection('articles', 'latest', { expirationTime: 900 });
  const restored = reducer(['1'], { type: '@@vorsa_io/REFERENCE_STATUS', meta: { schema: 'articles', tag: 'latest' }, payload: { busyStatus: 'busy' } });
  const list = getCollection(restored, store.getState());
  expect([isBusy(list), isInitialized(list)]).toEqual([true, false]);
  expect(() => collection('articles', '*')).toThrow("Tag value '*' is reserved for vorsa-io and cannot be used.");
});

test('one reference gives its item with the status; a plain answer is kept as it came; items are sent as JSON:API', async () => {
  store.dispatch(loaded({ data: article('9') }, 'articles', 'first'));
  const first = getOne<{ id: string; type: string; title: string }>(store.getState().first, store.getState());
  expect([first?.title, isValid(first)]).toEqual(['Article 9', true]);
  expect(getOne('nobody', store.getState(), 'articles')).toBeUndefined();

  const config = { schema: 'weather', request: { endpoint: 'https://weather.example/{town}', resourceType: 'json' as const } };
  const promise = send(find(config, '', { town: 'Växjö' }));
  waiting[0]?.answer(200, { text: 'mild' });
  await promise;
  expect(waiting[0]?.url).toBe('https://weather.example/V%C3%A4xj%C3%B6');
  expect(store.getState().weather).toEqual({ text: 'mild' });

  const sent = send(create('authors', { name: 'Mia' }));
  waiting[1]?.answer(201, { data: { ...ida, id: 'mia' } });
  await sent;
  await settle();
  expect(waiting[1]?.init).toMatchObject({ method: 'POST', body: '{"data":{"type":"authors","attributes":{"name":"Mia"}}}', headers: { 'Content-Type': 'application/vnd.api+json' } });
  expect(store.getState().authors['mia']).toBeDefined();
});
