import { gcm } from '@noble/ciphers/aes.js';
import { p256 } from '@noble/curves/nist.js';
import { hkdf } from '@noble/hashes/hkdf.js';
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { base64urlnopad } from '@scure/base';
import { getRandomBytes } from 'expo-crypto';

interface Key {
  type: 'public' | 'private' | 'secret';
  bytes: Uint8Array;
}

type Named = string | { name: string };

const SCALAR_BYTES = 32;
const SEED_BYTES = 48;

const isCurve = (algorithm: Named) =>
  (typeof algorithm === 'string' ? algorithm : algorithm.name) === 'ECDH';

const toBytes = (data: BufferSource) =>
  ArrayBuffer.isView(data)
    ? new Uint8Array(data.buffer, data.byteOffset, data.byteLength).slice()
    : new Uint8Array(data).slice();
const toBuffer = (bytes: Uint8Array) => new Uint8Array(bytes).buffer;

function toPoint({ x = '', y = '' }: JsonWebKey): Uint8Array {
  return Uint8Array.of(4, ...base64urlnopad.decode(x), ...base64urlnopad.decode(y));
}

function toPublicKey(bytes: Uint8Array): Key {
  p256.Point.fromBytes(bytes).assertValidity();
  return { type: 'public', bytes };
}

const cipher = ({ iv, additionalData }: AesGcmParams, { bytes }: Key) =>
  gcm(bytes, toBytes(iv), additionalData && toBytes(additionalData));

/** As much of Web Cryptography as HPKE asks for: P-256, HKDF and HMAC with SHA-256, and AES-GCM. */
export const subtle = {
  async importKey(format: string, data: BufferSource | JsonWebKey, algorithm: Named): Promise<Key> {
    if (format === 'jwk') {
      const jwk = data as JsonWebKey;
      if (jwk.d) return { type: 'private', bytes: base64urlnopad.decode(jwk.d) };
      return toPublicKey(toPoint(jwk));
    }
    const bytes = toBytes(data as BufferSource);
    if (format === 'pkcs8') return { type: 'private', bytes: bytes.slice(-SCALAR_BYTES) };
    return isCurve(algorithm) ? toPublicKey(bytes) : { type: 'secret', bytes };
  },

  async exportKey(format: string, { type, bytes }: Key): Promise<ArrayBuffer | JsonWebKey> {
    if (format === 'raw') return toBuffer(bytes);
    const point = type === 'private' ? p256.getPublicKey(bytes, false) : bytes;
    const [x, y] = [point.slice(1, 1 + SCALAR_BYTES), point.slice(1 + SCALAR_BYTES)];
    return {
      kty: 'EC',
      crv: 'P-256',
      x: base64urlnopad.encode(x),
      y: base64urlnopad.encode(y),
      ...(type === 'private' && { d: base64urlnopad.encode(bytes) }),
    };
  },

  async generateKey(): Promise<{ privateKey: Key; publicKey: Key }> {
    const secret = p256.utils.randomSecretKey(getRandomBytes(SEED_BYTES));
    return {
      privateKey: { type: 'private', bytes: secret },
      publicKey: { type: 'public', bytes: p256.getPublicKey(secret, false) },
    };
  },

  async deriveBits(algorithm: { public: Key } | HkdfParams, own: Key, bits: number) {
    if ('salt' in algorithm) {
      const [salt, info] = [toBytes(algorithm.salt), toBytes(algorithm.info)];
      return toBuffer(hkdf(sha256, own.bytes, salt, info, bits / 8));
    }
    // Of the shared point, only the x is the secret.
    const point = p256.getSharedSecret(own.bytes, algorithm.public.bytes, false);
    return toBuffer(point.slice(1, 1 + SCALAR_BYTES));
  },

  sign: async (_algorithm: Named, key: Key, data: BufferSource) =>
    toBuffer(hmac(sha256, key.bytes, toBytes(data))),

  encrypt: async (algorithm: AesGcmParams, key: Key, data: BufferSource) =>
    toBuffer(cipher(algorithm, key).encrypt(toBytes(data))),

  decrypt: async (algorithm: AesGcmParams, key: Key, data: BufferSource) =>
    toBuffer(cipher(algorithm, key).decrypt(toBytes(data))),
};
