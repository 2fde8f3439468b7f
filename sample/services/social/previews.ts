import { contentIn } from '../../content';
import { urlOf } from '../../hosts';

/** The preview of a link, which the sample has for the articles on its own web site only. */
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
