import type { PushMessage, PushService } from './types';

type Listener = (message: PushMessage) => unknown;

const listeners = {
  received: new Set<Listener>(),
  opened: new Set<Listener>(),
  background: new Set<Listener>(),
};

const isSample = process.env.EXPO_PUBLIC_RELEASE !== 'true';
const TOPICS = 'device.topics';

function findStorage(): Storage | undefined {
  try {
    return isSample ? globalThis.localStorage : undefined;
  } catch {
    // The browser allows no storage for this page.
    return undefined;
  }
}

const savedTopics = findStorage();
/** Saved, since a phone's push service remembers the topics after a restart, too. */
const topics = new Set<string>(JSON.parse(savedTopics?.getItem(TOPICS) ?? '[]') as string[]);

const saveTopics = () => {
  savedTopics?.setItem(TOPICS, JSON.stringify([...topics]));
};

const add = (kind: keyof typeof listeners) => (listener: Listener) => {
  listeners[kind].add(listener);
  return () => {
    listeners[kind].delete(listener);
  };
};

export const push = (message: PushMessage, kind: keyof typeof listeners = 'received'): void => {
  for (const listener of listeners[kind]) listener(message);
};

// A page gets no push messages. In a sample build the console and the walks can send some with
// `push({ data: { title: 'Snow' } }, 'opened')`.
if (isSample) Object.assign(globalThis, { push, pushTopics: topics });

export const pushService: PushService = {
  isAvailable: false,
  onReceived: add('received'),
  onOpened: add('opened'),
  onReceivedInBackground: add('background'),
  getToken: () => Promise.resolve('page'),
  subscribe(topic) {
    topics.add(topic);
    saveTopics();
    return Promise.resolve(true);
  },
  unsubscribe(topic) {
    topics.delete(topic);
    saveTopics();
    return Promise.resolve(true);
  },
};
