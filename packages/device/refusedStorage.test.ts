test('where the browser keeps nothing for a page the app loads all the same, and who asks is told by a promise', async () => {
  process.env['EXPO_PUBLIC_RELEASE'] = 'true';
  const refuse = () => {
    throw new Error('Access is denied');
  };

  Object.defineProperties(globalThis, {
    localStorage: { get: refuse },
    indexedDB: { value: { open: refuse } },
  });
  globalThis.BroadcastChannel = class {
    postMessage() {}
  } as unknown as typeof BroadcastChannel;
  jest.useFakeTimers();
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
