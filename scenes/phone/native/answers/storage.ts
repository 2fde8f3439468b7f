import { device, soon } from '../host';

type Done = (error: null, found?: unknown) => void;

const answer = (done: Done, found?: unknown) =>
  soon(() => {
    done(null, found);
  });

export const RNCAsyncStorage = {
  multiGet(keys: readonly string[], done: Done) {
    answer(
      done,
      keys.map((key) => [key, device.storage.get(key) ?? null]),
    );
  },
  multiSet(entries: readonly (readonly [string, string])[], done: Done) {
    for (const [key, value] of entries) device.storage.set(key, value);
    answer(done);
  },
  multiRemove(keys: readonly string[], done: Done) {
    for (const key of keys) device.storage.delete(key);
    answer(done);
  },
  getAllKeys(done: Done) {
    answer(done, [...device.storage.keys()]);
  },
  clear(done: Done) {
    device.storage.clear();
    answer(done);
  },
};

export const ExpoSecureStore = {
  getValueWithKeyAsync: (key: string) => device.secrets.get(key) ?? null,
  setValueWithKeyAsync(value: string, key: string) {
    device.secrets.set(key, value);
  },
  deleteValueWithKeyAsync(key: string) {
    device.secrets.delete(key);
  },
};
