import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { openProviderPage } from '@frontend/linking';
import type { IdentityProvider } from '@frontend/security-mobile';
import type { ProviderPort } from './types';

const openPageOf = (provider: IdentityProvider): ProviderPort => ({
  requestIdToken: (nonce) =>
    openProviderPage(`${VORLAN_IAPI_URL}/sandbox/identity/${provider}?nonce=${nonce}`),
});

export const developmentPages = { apple: openPageOf('apple'), google: openPageOf('google') };
