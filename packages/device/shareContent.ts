import type { ShareContent } from './panels';

/**
 * What reaches the other app. An empty address would stand for another one: on an iPhone for the
 * app's own folder, in a browser for the page. A title alone is seen by few apps.
 */
export const withoutEmpty = ({ title, message, url }: ShareContent): ShareContent => ({
  title: title || undefined,
  message: message || title || undefined,
  url: url || undefined,
});
