import { storage } from '@mavlin/device';
import { Toast } from '@mavlin/ui';
import { ext } from '../ext';
import { text } from '../texts';

const KEY = ext('accountDeleted');

/** The app starts anew without her, and only then can tell her that it is done. */
export const rememberDeletion = (): Promise<void> =>
  storage.setItem(KEY, 'true').catch((error: unknown) => {
    console.warn('Nobody will be told that the account is deleted.', error);
  });

export async function tellDeletion(): Promise<void> {
  if (!(await storage.getItem(KEY))) return;
  await storage.removeItem(KEY);
  Toast.showSuccess({ title: text('accountDeletedMessage') });
}
