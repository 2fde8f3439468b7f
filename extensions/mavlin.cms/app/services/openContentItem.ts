import type { Item } from '@mavlin/vorsa-io';
import { navigateTo } from 'mavlin.navigation';

/**
 * Opens the details of an item in a screen that was made by `withContentItem`. The name is for the
 * app's statistics; `more` are further parameters of the screen.
 */
export const openContentItem = (
  screenName: string,
  { id }: Item,
  name: string | null | undefined,
  more: object = {},
): void => {
  navigateTo(screenName, { ...more, id, analyticsPayload: { itemId: id, itemName: name } });
};
