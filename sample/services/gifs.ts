import { HttpResponse } from 'msw';
import { urlOf } from '../hosts';
import { at } from '../service';

/** GIFs by their names, with the words that find them. */
const gifs = {
  yawn: 'yawn tired sleep night',
  'two-hearts': 'heart love hug',
  coffee: 'coffee tea morning cheers',
  'tiny-chick': 'baby hello congratulations yay',
  teddy: 'teddy hug thanks',
  moon: 'moon night sleep good night',
  'upside-down': 'dizzy baby funny',
  banana: 'banana hungry funny',
};

const describe = ([name]: [string, string]) => {
  const url = `${urlOf('media')}/moving-${name}.webp`;
  return {
    id: name,
    title: `${name.replaceAll('-', ' ')} GIF`,
    images: {
      fixed_height: { width: '250', height: '200' },
      fixed_width_small: { url },
      downsized: { url, size: '30000' },
    },
  };
};

const find = (words: string) =>
  Object.entries(gifs).filter(([, known]) =>
    words
      .toLowerCase()
      .split(/\s+/)
      .some((word) => known.includes(word)),
  );

/** The GIF service, which belongs to another company. */
export const gifService = at('media', 'https://api.giphy.com').get(
  '/v1/gifs/:list',
  ({ request }) => {
    const { searchParams } = new URL(request.url);
    const found = find(searchParams.get('q') ?? '');
    const start = Number(searchParams.get('offset'));
    return HttpResponse.json({
      data: found.slice(start, start + Number(searchParams.get('limit'))).map(describe),
    });
  },
);
