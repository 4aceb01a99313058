import { createHash } from 'node:crypto';
import { getChallengeSolution } from './getChallengeSolution';

const sha256 = (bytes: Buffer) => createHash('sha256').update(bytes).digest();

test.each([0, 1, 8, 12])('a suffix for difficulty %i proves the work', async (difficulty) => {
  const challenge = { data: 'ab'.repeat(16), difficulty, randomness: 8 };
  const solution = await getChallengeSolution(challenge);
  expect(solution).toMatch(/^[0-9a-f]{16}$/);
  const hash = sha256(sha256(Buffer.from(challenge.data + solution, 'hex')));
  expect(hash.readUInt32BE().toString(2).padStart(32, '0').slice(0, difficulty)).toBe(
    '0'.repeat(difficulty),
  );
});

test.each([
  { data: 'abc', difficulty: 8, randomness: 8 },
  { data: 'zz', difficulty: 8, randomness: 8 },
  { data: 'ab', difficulty: 33, randomness: 8 },
  { data: 'ab', difficulty: 8, randomness: 0 },
])('%j is refused instead of searched for ever', async (challenge) => {
  await expect(getChallengeSolution(challenge)).rejects.toThrow();
});

test('a long search lets timers through, also where digests are answered at once', async () => {
  let hasTimerFired = false;
  setTimeout(() => {
    hasTimerFired = true;
  });
  const giveUpAt = Date.now() + 2000;
  const digest = jest.spyOn(crypto.subtle, 'digest').mockImplementation(async () => {
    const isSolved = hasTimerFired || Date.now() > giveUpAt;
    return new Uint8Array(32).fill(isSolved ? 0 : 255).buffer;
  });
  await getChallengeSolution({ data: 'ab', difficulty: 8, randomness: 8 });
  digest.mockRestore();
  expect(hasTimerFired).toBe(true);
});
