type Bytes = Uint8Array<ArrayBuffer>;

const NAME = 'AES-GCM';

/** A browser has the cipher built in, and the start needn't bring another. */
const importKey = (key: Bytes, use: KeyUsage) =>
  crypto.subtle.importKey('raw', key, NAME, false, [use]);

export async function seal(key: Bytes, iv: Bytes, open: Bytes): Promise<Uint8Array> {
  const usable = await importKey(key, 'encrypt');
  return new Uint8Array(await crypto.subtle.encrypt({ name: NAME, iv }, usable, open));
}

export async function unseal(key: Bytes, iv: Bytes, sealed: Bytes): Promise<Uint8Array> {
  const usable = await importKey(key, 'decrypt');
  return new Uint8Array(await crypto.subtle.decrypt({ name: NAME, iv }, usable, sealed));
}
