import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js';
import { getRandomValues } from 'expo-crypto';
import { sha256 } from './sha256';

export interface Challenge {
  /** The challenge bytes as hexadecimal text. */
  data: string;
  /** Zero bits that the second digest must begin with. */
  difficulty: number;
  /** Bytes of the suffix that is searched for. */
  randomness: number;
}

const MAX_DIFFICULTY = 32;
/** A call to the random source costs about as much as a digest, however few bytes it draws. */
const BYTES_PER_DRAW = 512;
/** Under the 50 ms from which a touch feels late; each pause costs a few more. */
const WORK_BETWEEN_PAUSES_MS = 40;

const hasLeadingZeroBits = (hash: ArrayBuffer, difficulty: number) =>
  // A shift by 32 places leaves a 32-bit number as it is.
  difficulty === 0 || new DataView(hash).getUint32(0) >>> (MAX_DIFFICULTY - difficulty) === 0;

/** Tries as many random suffixes as one draw gives. */
async function trySuffixes(challenge: Uint8Array, { difficulty, randomness }: Challenge) {
  const count = Math.ceil(BYTES_PER_DRAW / randomness);
  const suffixes = getRandomValues(new Uint8Array(count * randomness));
  const attempt = new Uint8Array(challenge.length + randomness);
  attempt.set(challenge);
  for (let start = 0; start < suffixes.length; start += randomness) {
    attempt.set(suffixes.subarray(start, start + randomness), challenge.length);
    if (hasLeadingZeroBits(await sha256(await sha256(attempt)), difficulty)) {
      return bytesToHex(attempt.subarray(challenge.length));
    }
  }
  return undefined;
}

/** Finds the random suffix that proves some work to the backend before a session is made. */
export async function getChallengeSolution(challenge: Challenge): Promise<string> {
  const { data, difficulty, randomness } = challenge;
  const bytes = hexToBytes(data);
  if (!Number.isInteger(difficulty) || difficulty < 0 || difficulty > MAX_DIFFICULTY) {
    throw new RangeError(`A difficulty of ${difficulty} cannot be solved`);
  }
  if (!Number.isInteger(randomness) || randomness < 1) {
    throw new RangeError('A challenge needs at least one random byte');
  }
  for (;;) {
    // Phones and browsers answer a small digest at once, so awaiting it lets no touch or frame
    // through. The timer does; set before the work, it is due by the time that we wait for it.
    const pause = new Promise((resolve) => setTimeout(resolve));
    const pauseAt = performance.now() + WORK_BETWEEN_PAUSES_MS;
    do {
      const solution = await trySuffixes(bytes, challenge);
      if (solution) return solution;
    } while (performance.now() < pauseAt);
    await pause;
  }
}
