import type { IdentityProvider, IdentityProviderResult } from '@frontend/zweb-internal-handlers';

declare global {
  interface AnalyticsEvents {
    socialSignInAnswered: {
      provider: IdentityProvider;
      account: IdentityProviderResult['account'];
    };
  }
}
