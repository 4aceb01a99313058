import { standInForProvider } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  type IdentityProvider,
  IdentityProviderError,
  type ProveIdentity,
} from '@frontend/security-mobile';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { useEffect } from 'react';
import { createUrlSafeNonce } from '../idToken';
import { developmentPages } from './developmentPages.standIn';
import { libraries } from './libraries';
import type { ProviderPort } from './types';

const logger = getLogger('social-sign-in');

const findPort = (provider: IdentityProvider): ProviderPort | undefined =>
  libraries[provider] ?? developmentPages?.[provider];

/** Those that this build can ask who the customer is. */
export const availableProviders = (['google', 'apple'] as const).filter(findPort);

const proveIdentity: ProveIdentity = async (provider) => {
  const nonce = createUrlSafeNonce();
  const idToken = await standInForProvider(findPort(provider))
    .requestIdToken(bytesToHex(sha256(utf8ToBytes(nonce))))
    .catch((error) => {
      logger.warn('The provider could not be asked', { error, extra: { provider } });
      throw new IdentityProviderError('providerFailed');
    });
  if (!idToken) throw new IdentityProviderError('providerCancelled');
  return { provider, id_token: idToken, nonce };
};

export const useSignInWithApple = () => () => proveIdentity('apple');
export const useSignInWithGoogle = () => () => proveIdentity('google');

/** Says whether the providers are offered, and readies their libraries if so. */
export function useInitialiseSocialSignIn(): boolean {
  const isEnabled = useBooleanFlag('socialSignInEnabled') && availableProviders.length > 0;
  useEffect(() => {
    if (!isEnabled) return;
    // What fails here fails again at the press, where it can be told.
    void Promise.allSettled(Object.values(libraries).map((port) => port?.prepare?.()));
  }, [isEnabled]);
  return isEnabled;
}
