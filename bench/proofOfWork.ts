import { getChallengeSolution } from '@frontend/monorepo-auth-native-legacy';
import { compare, type Ratio } from './measure';

/** Hard enough that the search pauses for the screen several times. */
const CHALLENGE = { data: 'ab'.repeat(16), difficulty: 13, randomness: 8 };

/** Both sides compute the same number of digests: the search tells how many it needed. */
export async function measureProofOfWork(): Promise<Ratio> {
  const { subtle } = crypto;
  const digest = subtle.digest.bind(subtle);
  let digests = 0;
  subtle.digest = (algorithm, data) => {
    digests += 1;
    return digest(algorithm, data);
  };
  const attempt = new Uint8Array(24);
  try {
    const ratio = await compare(
      async () => {
        digests = 0;
        await getChallengeSolution(CHALLENGE);
      },
      async () => {
        for (let index = 0; index < digests; index += 1) await digest('SHA-256', attempt);
      },
      41,
    );
    return { name: 'The proof of work against SHA-256 in a plain loop', ratio, aim: 1.2 };
  } finally {
    subtle.digest = digest;
  }
}
