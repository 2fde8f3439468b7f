import { contentIn } from '../../content';
import { addressOf } from '../../hosts';

/**
 * What is behind a link. The sample knows the articles on its own web site; what others have is
 * nobody's business here.
 */
export async function previewOf(url: string) {
  const id = url.startsWith(`${addressOf('www')}/articles/`) ? url.split('/').pop() : undefined;
  const article = (await contentIn.en())['mavlin.news.articles']?.find((one) => one.id === id);
  return (
    article && {
      url,
      mediaType: 'website',
      title: article.title,
      description: '',
      images: [`${addressOf('media')}/${article.image}`],
      favicons: [],
    }
  );
}
