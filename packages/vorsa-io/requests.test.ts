import type { Middleware } from 'redux';
import {
  create,
  createRequest,
  find,
  inBackground,
  isRequestAction,
  REQUEST,
  requestMiddleware,
  resourceRegistry,
  update,
  type RequestAction,
  type ResourceConfig,
} from '.';
import { makeStore } from './testing/magazine';
import { catchRequests, type Pending } from './testing/network';

resourceRegistry.registerResource({
  schema: 'authors',
  request: {
    endpoint: 'https://cms.example/authors/{id}{?query*}',
    headers: { accept: 'application/vnd.api+json' },
  },
  actions: { create: { request: { endpoint: 'https://cms.example/authors' } } },
});

let requests: Pending[];

beforeEach(() => {
  requests = catchRequests();
});

afterEach(() => {
  requests.forEach(({ drop }) => {
    drop();
  });
});

const JSON_API = { accept: 'application/vnd.api+json', 'content-type': 'application/vnd.api+json' };
const form = new FormData();

const own = (request: ResourceConfig['request']): ResourceConfig => ({
  schema: 'weather',
  request: { endpoint: 'https://weather.example', ...request },
});

test.each<[string, RequestAction<unknown>, string, object]>([
  [
    'a load with lists and absent values',
    find('authors', '', {
      id: 'å',
      query: { 'filter[id]': ['1', '2'], sort: 'name', channel: undefined },
    }),
    'GET https://cms.example/authors/%C3%A5?filter%5Bid%5D=1%2C2&sort=name',
    { headers: { accept: JSON_API.accept } },
  ],
  [
    'a new item',
    create('authors', { name: 'Mia' }),
    'POST https://cms.example/authors',
    { headers: JSON_API, body: '{"data":{"type":"authors","attributes":{"name":"Mia"}}}' },
  ],
  [
    'a list of new items',
    create('authors', [{ attributes: { name: 'Mia' } }]),
    'POST https://cms.example/authors',
    { headers: JSON_API, body: '{"data":[{"attributes":{"name":"Mia"}}]}' },
  ],
  [
    'a changed item',
    update('authors', { type: 'authors', id: '1', attributes: {} }, { id: '1' }),
    'PATCH https://cms.example/authors/1',
    { headers: JSON_API, body: '{"data":{"type":"authors","id":"1","attributes":{}}}' },
  ],
  [
    'plain JSON',
    create(own({ resourceType: 'JSON' }), { town: 'Lund' }),
    'POST https://weather.example',
    {
      headers: { accept: 'application/json', 'content-type': 'application/json' },
      body: '{"town":"Lund"}',
    },
  ],
  [
    'a given body without a content type',
    find(own({ method: 'POST', body: 'ready', headers: { 'Content-Type': '' } })),
    'POST https://weather.example',
    { headers: { accept: JSON_API.accept }, body: 'ready' },
  ],
  [
    'a form, whose content type the platform adds',
    create(own({ body: form, headers: { 'Content-Type': 'multipart/form-data' } })),
    'POST https://weather.example',
    { headers: { accept: JSON_API.accept }, body: form },
  ],
])('%s', (_name, action, request, expected) => {
  makeStore()
    .send(action)
    .catch(() => {});
  const { url, init } = requests[0]!;
  const headers = Object.fromEntries(
    Object.entries(init.headers as Record<string, string>).map(([name, value]) => [
      name.toLowerCase(),
      value,
    ]),
  );
  expect(`${init.method} ${url}`).toBe(request);
  expect({ headers, body: init.body }).toEqual({ body: undefined, ...expected });
});

test('a middleware can add to the request; the success action has the endpoint and the headers of the response', async () => {
  const signIn: Middleware = () => (next) => (action) => {
    if (isRequestAction(action)) action[REQUEST]!.headers['Authorization'] = 'Bearer 1';
    return next(action);
  };

  const store = makeStore(signIn);
  const promise = store.send(create('authors', { name: 'Mia' }, {}, { from: 'test' }));
  expect(requests[0]?.init.headers).toMatchObject({ Authorization: 'Bearer 1' });
  requests[0]?.respond(201, { data: { id: 'mia', type: 'authors' } });
  expect(await promise).toMatchObject({
    type: '@@vorsa_io/CREATE_SUCCESS',
    payload: { data: { id: 'mia' } },
    meta: {
      schema: 'authors',
      options: { from: 'test' },
      endpoint: 'https://cms.example/authors',
      response: { status: 201, headers: { 'x-total': '7' } },
    },
  });
  expect(store.getState().authors['mia']).toBeDefined();
});

test('a request that can not be sent repeats its request action with the error, so that the user can be told', async () => {
  const passed: unknown[] = [];
  const dispatch = requestMiddleware(null as never)((action) => {
    passed.push(action);
  });

  const refused = dispatch(
    createRequest({ endpoint: 'https://a.example', method: 'POST', headers: {} }, [
      'sent',
      'done',
      { type: 'failed', meta: { id: 7 } },
    ]),
  );
  requests[0]?.drop();
  const payload = { message: 'Network request failed' };
  const failure = {
    type: 'failed',
    error: true,
    payload,
    meta: { id: 7, endpoint: 'https://a.example' },
  };
  await expect(refused).rejects.toEqual(failure);
  expect(passed).toEqual([{ type: 'sent' }, { type: 'sent', error: true, payload }, failure]);
});

test('in the background a request fails silently, but an error in the code is logged', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  inBackground(makeStore().send(find('authors')));
  requests[0]?.drop();
  const mistake = new TypeError('no such name');
  inBackground(Promise.reject(mistake));
  await new Promise(setImmediate);
  expect(warn.mock.calls).toEqual([[expect.any(String), mistake]]);
  warn.mockRestore();
});
