import type { IdentityProof, IdentityProvider } from '@frontend/zweb-internal-handlers';
import { authenticateWithIdentityProvider } from '../operations';
import { withProofOfWork } from '../session/withProofOfWork';

export type { IdentityProvider };

export const PROVIDER_NAMES: Record<IdentityProvider, string> = {
  apple: 'Apple',
  google: 'Google',
};

/** The account may be linked to others, which this app can't ask. */
export const isKnownProvider = ({ provider }: { provider: string }) =>
  Object.hasOwn(PROVIDER_NAMES, provider);

/** Shows the provider's own sheet. Rejects with an `IdentityProviderError`. */
export type ProveIdentity = (provider: IdentityProvider) => Promise<IdentityProof>;

export class IdentityProviderError extends Error {
  constructor(readonly reason: 'providerCancelled' | 'providerFailed') {
    super(reason);
  }
}

/** Asks whose account the identity opens, and whether that has a second factor. */
export const authenticateWithIdentityProviderMFA = async (proof: IdentityProof) =>
  (await authenticateWithIdentityProvider(await withProofOfWork(proof))).data.result;
