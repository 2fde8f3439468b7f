import { contentIn } from '../../content';
import { urlOf } from '../../hosts';

/**
 * What is behind a link. The sample knows the articles on its own web site; what others have is
 * nobody's business here.
 */
export async function previewOf(url: string) {
  const id = url.startsWith(`${urlOf('www')}/articles/`) ? url.split('/').pop() : undefined;
  const article = (await contentIn.en())['mavlin.news.articles']?.find((one) => one.id === id);
  return (
    article && {
      url,
      mediaType: 'website',
      title: article.title,
      description: '',
      images: [`${urlOf('media')}/${article.image}`],
      favicons: [],
    }
  );
}
