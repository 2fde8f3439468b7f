import { getResponse } from 'msw';
import { urlOf } from '../hosts';
import { media } from './media';

const SECOND = 4000;

beforeEach(() => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(new Uint8Array(24 * SECOND)));
});

const lengthOf = async (name: string, headers: Record<string, string> = {}) => {
  const response = await getResponse(media, new Request(`${urlOf('media')}/${name}`, { headers }));
  return (await response!.arrayBuffer()).byteLength / SECOND;
};

test('a calm sound lasts for an hour, whole or from any place on; others end where they end', async () => {
  expect(await lengthOf('rain.loop.mp3')).toBe(3600);
  expect(await lengthOf('rain.loop.mp3', { Range: `bytes=${3000 * SECOND}-` })).toBe(600);
  expect(await lengthOf('breath-calm.mp3')).toBe(24);
});
