import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js';
import { CryptoDigestAlgorithm, digest, getRandomValues } from 'expo-crypto';

export interface Challenge {
  /** The challenge bytes as hexadecimal text. */
  data: string;
  /** Zero bits that the second digest must begin with. */
  difficulty: number;
  /** Bytes of the suffix that is searched for. */
  randomness: number;
}

const MAX_DIFFICULTY = 32;

const sha256 = (bytes: Uint8Array<ArrayBuffer>) => digest(CryptoDigestAlgorithm.SHA256, bytes);

const hasLeadingZeroBits = (hash: ArrayBuffer, difficulty: number) =>
  // A shift by 32 places leaves a 32-bit number as it is.
  difficulty === 0 || new DataView(hash).getUint32(0) >>> (MAX_DIFFICULTY - difficulty) === 0;

/** Finds the random suffix that proves some work to the backend before a session is made. */
export async function getChallengeSolution({
  data,
  difficulty,
  randomness,
}: Challenge): Promise<string> {
  const challenge = hexToBytes(data);
  if (!Number.isInteger(difficulty) || difficulty < 0 || difficulty > MAX_DIFFICULTY) {
    throw new RangeError(`A difficulty of ${difficulty} cannot be solved`);
  }
  if (!Number.isInteger(randomness) || randomness < 1) {
    throw new RangeError('A challenge needs at least one random byte');
  }
  const attempt = new Uint8Array(challenge.length + randomness);
  attempt.set(challenge);
  const suffix = attempt.subarray(challenge.length);
  do {
    getRandomValues(suffix);
  } while (!hasLeadingZeroBits(await sha256(new Uint8Array(await sha256(attempt))), difficulty));
  return bytesToHex(suffix);
}
