import { useBooleanFlag, useStringFlag } from '@frontend/monorepo-feature-flags-legacy';

export function useDepositMatchIncentiveFlag() {
  const offer = useStringFlag('depositMatchIncentiveEnabled');
  return {
    isEnabled: offer !== 'OFF',
    /** Members get higher rates. */
    isVorlanPlusEnabled: offer === 'WITH_PLUS',
    isV2Enabled: useBooleanFlag('depositMatchIncentiveV2Enabled'),
  };
}
