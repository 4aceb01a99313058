import type { IdentityProvider } from '@frontend/security-mobile';

export interface ProviderPort {
  /** Gives nothing when the customer closes the provider's sheet. */
  requestIdToken: (nonceDigest: string) => Promise<string | null | undefined>;
  /** Does ahead of time what the first request would have to wait for. */
  prepare?: () => Promise<unknown>;
}

export type ProviderPorts = Partial<Record<IdentityProvider, ProviderPort>>;
