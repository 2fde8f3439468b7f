import { http, HttpResponse } from 'msw';
import { server } from '../../../../sample/testing';
import { giphy } from './gifs';

const ADDRESS = 'https://api.giphy.com/v1/gifs/:list';

test('GIFs are asked for page by page; one that lacks its pictures is left out, and a refusal is a failure', async () => {
  const asked: string[] = [];
  const images = {
    fixed_height: { width: '300', height: '200' },
    fixed_width_small: { url: 'https://a.test/s.gif' },
    downsized: { url: 'https://a.test/m.gif', size: '77' },
  };

  server.use(
    http.get(ADDRESS, ({ request }) => {
      const { pathname, searchParams } = new URL(request.url);
      asked.push(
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
  expect(asked).toEqual(['search tea & milk 50', 'trending null 0']);
  server.use(
    http.get(ADDRESS, () => HttpResponse.json({ meta: { status: 403 } }, { status: 403 })),
  );
  await expect(service.load('', 0)).rejects.toThrow('403');
});
