import { storage } from '@mavlin/device';
import { Toast } from '@mavlin/ui';
import { ext } from '../ext';
import { text } from '../texts';

const KEY = ext('accountDeleted');

/** Remembers to show `showDeletionToast` after the restart that follows a deletion. */
export const rememberDeletion = (): Promise<void> =>
  storage.setItem(KEY, 'true').catch((error: unknown) => {
    console.warn('No toast will say that the account is deleted.', error);
  });

/** Tells the user that her account is deleted, once after the deletion. */
export async function showDeletionToast(): Promise<void> {
  if (!(await storage.getItem(KEY))) return;
  await storage.removeItem(KEY);
  Toast.showSuccess({ title: text('accountDeletedMessage') });
}
