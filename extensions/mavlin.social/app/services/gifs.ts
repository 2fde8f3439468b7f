import { isRecord, textOf } from '@mavlin/values';
import { sendRequest } from '@mavlin/vorsa-io';

export interface Gif {
  readonly id: string;
  /** Describes the picture, for screen readers. */
  readonly title: string;
  /** The URL of a small version, for the list. */
  readonly preview: string;
  /** Width by height. */
  readonly aspectRatio: number;
  /** The URL of the version that is posted, and its size in bytes. */
  readonly uri: string;
  readonly size: number;
}

export interface GifService {
  /**
   * Loads a page of search results, or of trending GIFs if the search is empty. The first page is
   * 0.
   */
  load(search: string, page: number): Promise<readonly Gif[]>;
}

const PAGE_SIZE = 25;

const fieldOf = (value: unknown, name: string): unknown =>
  isRecord(value) ? value[name] : undefined;

function readGif(value: unknown): Gif | undefined {
  const images = fieldOf(value, 'images');
  const measures = fieldOf(images, 'fixed_height');
  const posted = fieldOf(images, 'downsized');
  const preview = fieldOf(fieldOf(images, 'fixed_width_small'), 'url');
  const uri = fieldOf(posted, 'url');
  if (typeof preview !== 'string' || typeof uri !== 'string') return undefined;

  return {
    id: String(fieldOf(value, 'id')),
    title: textOf(fieldOf(value, 'title')) || 'GIF',
    preview,
    uri,
    size: Number(fieldOf(posted, 'size')) || 0,
    aspectRatio: Number(fieldOf(measures, 'width')) / Number(fieldOf(measures, 'height')) || 1,
  };
}

/** Loads GIFs from GIPHY, only those rated for all ages. */
export const giphy = (apiKey: string): GifService => ({
  async load(search, page) {
    const query = {
      api_key: apiKey,
      limit: PAGE_SIZE,
      offset: page * PAGE_SIZE,
      rating: 'g',
      ...(search && { q: search }),
    };
    const queryString = Object.entries(query)
      .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
      .join('&');
    // Sent without an action, since the log of actions would show the key.
    const { ok, status, body } = await sendRequest({
      endpoint: `https://api.giphy.com/v1/gifs/${search ? 'search' : 'trending'}?${queryString}`,
      method: 'GET',
      headers: {},
    });
    const data = fieldOf(body, 'data');
    if (!ok || !Array.isArray(data)) throw new Error(`The GIF service returned ${status}.`);

    return data.map(readGif).filter((gif) => !!gif);
  },
});
