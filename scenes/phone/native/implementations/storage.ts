import { device, soon } from '../host';

type Done = (error: null, found?: unknown) => void;

const callBack = (done: Done, found?: unknown) =>
  soon(() => {
    done(null, found);
  });

export const RNCAsyncStorage = {
  multiGet(keys: readonly string[], done: Done) {
    callBack(
      done,
      keys.map((key) => [key, device.storage.get(key) ?? null]),
    );
  },
  multiSet(entries: readonly (readonly [string, string])[], done: Done) {
    for (const [key, value] of entries) device.storage.set(key, value);
    callBack(done);
  },
  multiRemove(keys: readonly string[], done: Done) {
    for (const key of keys) device.storage.delete(key);
    callBack(done);
  },
  getAllKeys(done: Done) {
    callBack(done, [...device.storage.keys()]);
  },
  clear(done: Done) {
    device.storage.clear();
    callBack(done);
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
