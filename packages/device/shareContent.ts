import type { ShareContent } from './panels';

/**
 * Leaves out empty fields. An empty URL would be resolved to another one: on an iPhone to the app's
 * own folder, in a browser to the page. A title without a message becomes the message, since few
 * apps show titles.
 */
export const withoutEmpty = ({ title, message, url }: ShareContent): ShareContent => ({
  title: title || undefined,
  message: message || title || undefined,
  url: url || undefined,
});
