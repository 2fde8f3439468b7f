import { HttpResponse } from 'msw';
import { channel, type Film } from '../feeds/channel';
import { urlOf } from '../hosts';
import { at } from '../service';
import { urlInFrame } from './media';

const stillOf = (file: string) => `${urlOf('media')}/video-${file}.webp`;

const toEntry = ({ id, title, description, published, file }: Film) => ({
  id: `entry-${id}`,
  snippet: {
    title,
    description,
    publishedAt: published,
    resourceId: { videoId: id },
    thumbnails: { medium: { url: stillOf(file) } },
  },
  contentDetails: { videoPublishedAt: published },
});

const player = ({
  title,
  file,
}: Film) => `<!doctype html><title>${title}</title><body style="margin: 0; background: #000">
  <video src="${urlInFrame(`${file}.mp4`)}" controls autoplay muted playsinline style="display: block; width: 100vw; height: 100vh"></video>`;

/** The video site, which belongs to another company. */
export const videoService = [
  at('media', 'https://www.googleapis.com').get('/youtube/v3/playlistItems', () =>
    HttpResponse.json({ items: channel.map(toEntry) }),
  ),
  at('media', 'https://www.youtube.com').get('/oembed', ({ request }) => {
    const videoUrl = new URL(request.url).searchParams.get('url');
    const film = channel.find(({ id }) => videoUrl?.endsWith(id));
    return film
      ? HttpResponse.json({ title: film.title, thumbnail_url: stillOf(film.file) })
      : new HttpResponse(null, { status: 404 });
  }),
  at('media', 'https://www.youtube-nocookie.com').get('/embed/:id', ({ params }) => {
    const film = channel.find(({ id }) => id === params['id']);
    return film ? HttpResponse.html(player(film)) : new HttpResponse(null, { status: 404 });
  }),
];
