/*
 * Lets a call pass only if its x-pow header solves the session's challenge.
 */
import { createHash } from 'node:crypto';
import type { Call } from '../../core/answer';
import { Refusal } from '../../core/refusal';

const sha256 = (bytes: Buffer) => createHash('sha256').update(bytes).digest();

/** Each challenge serves one attempt: the next one needs a new session. */
export function checkProofOfWork({ session, request }: Call): void {
  const challenge = session?.challenge;
  const solution = request.headers['x-pow'];
  // Cleared before the check, so a wrong solution spends the challenge too.
  if (session) session.challenge = undefined;
  // With a difficulty of 10, the shift by 22 leaves the ten leading bits of the hash, and all of
  // them must be zero.
  const isSolved =
    challenge !== undefined &&
    typeof solution === 'string' &&
    solution.length === challenge.randomness * 2 &&
    sha256(sha256(Buffer.from(challenge.data + solution, 'hex'))).readUInt32BE() >>>
      (32 - challenge.difficulty) ===
      0;
  if (!isSolved) throw new Refusal('Invalid proof of work');
}
