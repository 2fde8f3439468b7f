import type { Screens } from '@mavlin/core';
import type { Item } from '@mavlin/vorsa-io';
import { navigateTo, type ScreenName } from 'mavlin.navigation';

/**
 * Opens a details screen that was made by `withContentItem`. The name of the item is sent to
 * analytics; `more` are further parameters of the screen.
 */
export const openContentItem = <Name extends ScreenName>(
  screenName: Name,
  { id }: Item,
  name: string | null | undefined,
  more: Partial<Screens[Name]> = {},
): void => {
  const analyticsPayload = { itemId: id, itemName: name };
  navigateTo(screenName, { ...more, id, analyticsPayload });
};
