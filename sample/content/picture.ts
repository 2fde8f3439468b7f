import { urlOf } from '../hosts';

/**
 * A picture in the middle of a text. Its measures are written down, so the text doesn't jump when
 * it comes.
 */
export const picture = (file: string, alt: string): string =>
  `<img src="${urlOf('media')}/${file}" alt="${alt}" width="750" height="600">`;
