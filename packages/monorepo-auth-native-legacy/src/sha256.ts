import { CryptoDigestAlgorithm, digest } from 'expo-crypto';

/** The native module reads only typed arrays. */
export const sha256 = (bytes: Uint8Array<ArrayBuffer> | ArrayBuffer): Promise<ArrayBuffer> =>
  digest(CryptoDigestAlgorithm.SHA256, ArrayBuffer.isView(bytes) ? bytes : new Uint8Array(bytes));
