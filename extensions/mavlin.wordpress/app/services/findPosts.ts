import { find } from '@mavlin/vorsa-io';
import type { FindPage } from 'mavlin.rss';
import { ext } from '../ext';

const POSTS_PER_PAGE = 20;
const SECTIONS = ['category', 'tag', 'author', 'feed'];

/**
 * Where a blog itself is, from an address inside it; and the category that the address names, if it
 * does.
 */
export function readBlogUrl(address: string): { blog: string; category?: string } {
  const parts = address
    .replace(/[?#].*$/, '')
    .replace(/(\/feed)?\/*$/, '')
    .split('/');
  const section = parts.findIndex((part, index) => index > 2 && SECTIONS.includes(part));
  if (section < 0) return { blog: parts.join('/') };

  return {
    blog: parts.slice(0, section).join('/'),
    category: parts[section] === 'category' ? parts.slice(section + 1).at(-1) : undefined,
  };
}

/**
 * The newest posts with their authors and pictures. Blogs know a category by its number, which has
 * to be asked for.
 */
export const findPosts: FindPage =
  ({ feedUrl }, { searchText }) =>
  async (dispatch) => {
    const { blog, category } = readBlogUrl(String(feedUrl));
    const api = `${blog}/wp-json/wp/v2`;
    const ask = () =>
      dispatch(
        find<readonly { id?: number }[]>(
          {
            schema: ext('categories'),
            request: { endpoint: `${api}/categories{?slug}`, resourceType: 'json' },
          },
          '',
          { slug: category },
        ),
      );
    const categories = category ? (await ask()).payload[0]?.id : undefined;

    return {
      endpoint: `${api}/posts`,
      query: {
        page: 1,
        per_page: POSTS_PER_PAGE,
        _embed: 'author,wp:featuredmedia',
        categories,
        search: searchText || undefined,
      },
    };
  };
