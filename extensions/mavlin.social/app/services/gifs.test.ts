import { http, HttpResponse } from 'msw';
import { server } from '../../../../sample/testing';
import { giphy } from './gifs';

const ENDPOINT = 'https://api.giphy.com/v1/gifs/:list';

test('GIFs are requested page by page; those without pictures are left out, and an error response rejects', async () => {
  const requested: string[] = [];
  const images = {
    fixed_height: { width: '300', height: '200' },
    fixed_width_small: { url: 'https://a.test/s.gif' },
    downsized: { url: 'https://a.test/m.gif', size: '77' },
  };

  server.use(
    http.get(ENDPOINT, ({ request }) => {
      const { pathname, searchParams } = new URL(request.url);
      requested.push(
        `${pathname.split('/').pop()} ${searchParams.get('q')} ${searchParams.get('offset')}`,
      );
      return HttpResponse.json({
        data: [{ id: 'a', title: 'Tea GIF', images }, { id: 'b', images: {} }, null],
      });
    }),
  );

  const service = giphy('key');
  expect(await service.load('tea & milk', 2)).toEqual([
    {
      id: 'a',
      title: 'Tea GIF',
      preview: 'https://a.test/s.gif',
      uri: 'https://a.test/m.gif',
      size: 77,
      aspectRatio: 1.5,
    },
  ]);
  await service.load('', 0);
  expect(requested).toEqual(['search tea & milk 50', 'trending null 0']);
  server.use(
    http.get(ENDPOINT, () => HttpResponse.json({ meta: { status: 403 } }, { status: 403 })),
  );
  await expect(service.load('', 0)).rejects.toThrow('403');
});
