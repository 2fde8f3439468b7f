import { isRecord, textOf } from '@mavlin/values';
import { sendRequest } from '@mavlin/vorsa-io';

export interface Gif {
  readonly id: string;
  /** Says what can be seen in it. */
  readonly title: string;
  /** Small, to be chosen among others. */
  readonly preview: string;
  /** Width by height. */
  readonly aspectRatio: number;
  /** What is sent in the end, and its size in bytes. */
  readonly uri: string;
  readonly size: number;
}

export interface GifService {
  /**
   * One page of those that are found for a text; without one, of those that many like at the
   * moment. Pages count from 0.
   */
  load(search: string, page: number): Promise<readonly Gif[]>;
}

const GIFS_ON_PAGE = 25;

const part = (value: unknown, name: string): unknown => (isRecord(value) ? value[name] : undefined);

function readGif(value: unknown): Gif | undefined {
  const images = part(value, 'images');
  const measures = part(images, 'fixed_height');
  const sent = part(images, 'downsized');
  const preview = part(part(images, 'fixed_width_small'), 'url');
  const uri = part(sent, 'url');
  if (typeof preview !== 'string' || typeof uri !== 'string') return undefined;

  return {
    id: String(part(value, 'id')),
    title: textOf(part(value, 'title')) || 'GIF',
    preview,
    uri,
    size: Number(part(sent, 'size')) || 0,
    aspectRatio: Number(part(measures, 'width')) / Number(part(measures, 'height')) || 1,
  };
}

/** Only what may be shown to everybody: children look over shoulders. */
export const giphy = (apiKey: string): GifService => ({
  async load(search, page) {
    const query = {
      api_key: apiKey,
      limit: GIFS_ON_PAGE,
      offset: page * GIFS_ON_PAGE,
      rating: 'g',
      ...(search && { q: search }),
    };
    const text = Object.entries(query)
      .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
      .join('&');
    // Not through the app's own requests: the log could show the key.
    const { ok, status, body } = await sendRequest({
      endpoint: `https://api.giphy.com/v1/gifs/${search ? 'search' : 'trending'}?${text}`,
      method: 'GET',
      headers: {},
    });
    const data = part(body, 'data');
    if (!ok || !Array.isArray(data)) throw new Error(`The GIF service responds with ${status}.`);

    return data.map(readGif).filter((gif) => !!gif);
  },
});
