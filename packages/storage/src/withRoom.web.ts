import type { MMKV } from 'react-native-mmkv';

/** A browser gives an app little room, and throws beyond it: then what is spare gives way. */
export function withRoom(store: MMKV, spare: MMKV): MMKV {
  const { set } = store;
  store.set = (key, value) => {
    try {
      set(key, value);
    } catch {
      spare.clearAll();
      set(key, value);
    }
  };
  return store;
}
