beforeEach(() => {
  jest.resetModules();
  jest.useFakeTimers();
  globalThis.BroadcastChannel = class {
    postMessage() {}
  } as unknown as typeof BroadcastChannel;
});

test('where the browser keeps nothing for a page the app loads all the same, and who asks is told by a promise', async () => {
  process.env['EXPO_PUBLIC_RELEASE'] = 'true';
  const refuse = () => {
    throw new Error('Access is denied');
  };

  Object.defineProperties(globalThis, {
    localStorage: { get: refuse },
    indexedDB: { value: { open: refuse }, configurable: true },
  });
  await import('./pushService.web');
  const { storage } = await import('./storage.web');
  const asked = await Promise.allSettled([
    storage.getItem('a'),
    storage.setItem('a', 'b'),
    storage.removeItem('a'),
    storage.getAllKeys(),
  ]);
  expect(asked.map(({ status }) => status)).toEqual([
    'rejected',
    'rejected',
    'rejected',
    'rejected',
  ]);
});

test('who removes something is told after a while that the browser does not answer', async () => {
  Object.defineProperty(globalThis, 'indexedDB', { value: { open: () => ({}) } });
  const { storage } = await import('./storage.web');
  const removed = storage.removeItem('a');
  jest.advanceTimersByTime(5000);
  await expect(removed).rejects.toThrow('does not answer');
});
