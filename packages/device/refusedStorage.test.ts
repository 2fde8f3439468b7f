beforeEach(() => {
  jest.resetModules();
  jest.useFakeTimers();
  globalThis.BroadcastChannel = class {
    postMessage() {}
  } as unknown as typeof BroadcastChannel;
});

test('where the browser allows no storage the app loads all the same, and each access rejects', async () => {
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
  const results = await Promise.allSettled([
    storage.getItem('a'),
    storage.setItem('a', 'b'),
    storage.removeItem('a'),
    storage.getAllKeys(),
  ]);
  expect(results.map(({ status }) => status)).toEqual([
    'rejected',
    'rejected',
    'rejected',
    'rejected',
  ]);
});

test('removing an entry rejects when the browser does not respond in time', async () => {
  Object.defineProperty(globalThis, 'indexedDB', { value: { open: () => ({}) } });
  const { storage } = await import('./storage.web');
  const removed = storage.removeItem('a');
  jest.advanceTimersByTime(5000);
  await expect(removed).rejects.toThrow('does not respond');
});
