// A browser that blocks site data throws at each access to `localStorage`, and a library of the
// sample reads it while it loads. There it gets a storage that lasts as long as the page.
function inMemory(): Partial<Storage> {
  const entries = new Map<string, string>();
  return {
    getItem: (key) => entries.get(key) ?? null,
    setItem: (key, value) => void entries.set(key, value),
    removeItem: (key) => void entries.delete(key),
  };
}

try {
  void globalThis.localStorage;
} catch {
  Object.defineProperty(globalThis, 'localStorage', { value: inMemory() });
}
