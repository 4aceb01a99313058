/*
 * Wraps the feature flag for the airdrop benefit as `enabled`.
 */
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';

export const useIsAirdropBenefitEnabled = () => ({
  enabled: useBooleanFlag('airdropBenefitEnabled'),
});
