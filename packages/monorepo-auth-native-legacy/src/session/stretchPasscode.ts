import { pbkdf2Async } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';

/** A key of 32 bytes, which takes as much time to find as `rounds` say. */
export const stretchPasscode = (passcode: Uint8Array, salt: Uint8Array, rounds: number) =>
  pbkdf2Async(sha256, passcode, salt, { c: rounds, dkLen: 32 });
