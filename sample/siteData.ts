// Who lets a page keep nothing gets an error wherever that is tried, also by a library of the sample
// as it loads. It gets one that lasts as long as the page.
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
