type Bytes = Uint8Array<ArrayBuffer>;

const NAME = 'PBKDF2';

/** The browser's own takes no time of the page's, where a script would take a tenth of a second. */
export async function stretchPasscode(
  passcode: Bytes,
  salt: Bytes,
  iterations: number,
): Promise<Uint8Array> {
  const key = await crypto.subtle.importKey('raw', passcode, NAME, false, ['deriveBits']);
  const algorithm = { name: NAME, hash: 'SHA-256', salt, iterations };
  return new Uint8Array(await crypto.subtle.deriveBits(algorithm, key, 256));
}
