import { at } from '../service';

/** Pictures and other files, by their name in `sample/content/pictures`. The page's own server has them in a folder of that name. */
export const media = [
  at('media').get('/:name', ({ params }) => fetch(`/sample/pictures/${params['name'] ?? ''}`)),
];
