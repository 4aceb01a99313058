import { gcm } from '@noble/ciphers/aes.js';

export const seal = async (key: Uint8Array, nonce: Uint8Array, open: Uint8Array) =>
  gcm(key, nonce).encrypt(open);

/** Rejects when the key is wrong or the bytes were changed. */
export const unseal = async (key: Uint8Array, nonce: Uint8Array, sealed: Uint8Array) =>
  gcm(key, nonce).decrypt(sealed);
