const { subtle } = crypto;

/** Without expo-crypto, whose wrapping costs half as much again as a small digest. */
export const sha256 = (bytes: Uint8Array<ArrayBuffer> | ArrayBuffer): Promise<ArrayBuffer> =>
  subtle.digest('SHA-256', bytes);
