import { HttpResponse } from 'msw';
import { blogAuthor, blogPosts, type BlogPost } from '../feeds/blog';
import { urlOf } from '../hosts';
import { at } from '../service';
import { page } from './www/page';

const categories = [
  { id: 3, slug: 'nights' },
  { id: 4, slug: 'days' },
];

const wordsOf = ({ title, content }: BlogPost) => `${title} ${content}`.toLowerCase();

const toPost = ({ id, title, content, modified, picture }: BlogPost) => ({
  id,
  link: `${urlOf('www')}/blog/${id}`,
  modified_gmt: modified,
  title: { rendered: title },
  content: { rendered: content },
  _embedded: {
    author: [{ name: blogAuthor }],
    ...(picture && { 'wp:featuredmedia': [{ source_url: `${urlOf('media')}/${picture}` }] }),
  },
});

/** A WordPress blog on the web site: the part of its REST API that the app uses. */
export const blog = [
  at('www').get('/blog/wp-json/wp/v2/categories', ({ request }) =>
    HttpResponse.json(
      categories.filter(({ slug }) => slug === new URL(request.url).searchParams.get('slug')),
    ),
  ),
  at('www').get('/blog/wp-json/wp/v2/posts', ({ request }) => {
    const parameters = new URL(request.url).searchParams;
    const size = Number(parameters.get('per_page') ?? 10);
    const start = (Number(parameters.get('page') ?? 1) - 1) * size;
    const category = categories.find(({ id }) => String(id) === parameters.get('categories'))?.slug;
    const text = parameters.get('search')?.toLowerCase() ?? '';
    const found = blogPosts.filter(
      (post) => (!category || post.category === category) && wordsOf(post).includes(text),
    );

    return HttpResponse.json(found.slice(start, start + size).map(toPost), {
      headers: { 'x-wp-totalpages': String(Math.ceil(found.length / size)) },
    });
  }),
  at('www').get('/blog/:id', ({ params }) => {
    const { title, content } = blogPosts.find(({ id }) => String(id) === params['id']) ?? {
      title: 'This post is gone',
      content: '',
    };
    return HttpResponse.html(page(title, `<p class="lead">${blogAuthor}</p>${content}`));
  }),
];
