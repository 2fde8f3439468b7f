import { storage } from '@mavlin/device';
import { Firebase } from 'mavlin.firebase';
import { ext } from '../ext';

const KEY = ext('topic');

/**
 * Subscribes the device to the push messages for a member, and unsubscribes it from those for the
 * previous one. The topic is stored on the device, since after an expired session nothing else
 * tells whose messages it still gets.
 */
export async function followUserTopic(legacyId?: number): Promise<void> {
  const topic = legacyId === undefined ? '' : `user.${legacyId}`;
  const former = await storage.getItem(KEY);
  if (former && former !== topic) Firebase.unsubscribeFromTopic(former);
  if (topic) Firebase.subscribeToTopic(topic);
  await (topic ? storage.setItem(KEY, topic) : storage.removeItem(KEY));
}
