import { storage } from '@mavlin/device';
import { Firebase } from 'mavlin.firebase';
import { ext } from '../ext';

const KEY = ext('topic');

/**
 * Has the device told of what concerns this member, and of nobody else. The topic is remembered:
 * when a session has run out, nothing else says whose messages still come.
 */
export async function followUserTopic(legacyId?: number): Promise<void> {
  const topic = legacyId === undefined ? '' : `user.${legacyId}`;
  const former = await storage.getItem(KEY);
  if (former && former !== topic) Firebase.unsubscribeFromTopic(former);
  if (topic) Firebase.subscribeToTopic(topic);
  await (topic ? storage.setItem(KEY, topic) : storage.removeItem(KEY));
}
