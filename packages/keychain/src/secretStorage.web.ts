import type { SecretStorage } from './secretStorage';

/** A browser has nowhere to keep a key, so what is stored lives as long as the page does. */
export function createSecretStorage(_id: string): SecretStorage {
  const texts = new Map<string, string>();
  return {
    contains: (key) => texts.has(key),
    getString: (key) => texts.get(key),
    getAllKeys: () => [...texts.keys()],
    set: (key, text) => void texts.set(key, text),
    delete: (key) => void texts.delete(key),
    clear: () => texts.clear(),
  };
}
