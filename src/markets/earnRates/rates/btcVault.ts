/*
 * Recognises hybrid strategies on BTC as vaults, and lists those that still take money while the
 * feature flag is on.
 */
import { type EarnStrategy, isHybridStrategy, useEarnStrategies } from '@frontend/earn-sdk';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';

export const isBtcVault = (strategy: EarnStrategy) =>
  strategy.asset === 'BTC' && isHybridStrategy(strategy);

export const useIsBtcVaultEnabled = () => useBooleanFlag('enableBtcVault');

/** The vaults that take bitcoin, where they are offered. */
export function useBtcHybridStrategies() {
  const isEnabled = useIsBtcVaultEnabled();
  const { data, isLoading } = useEarnStrategies({ enabled: isEnabled });
  // The flag is checked here as well as in the query, so that strategies already at hand are not
  // listed while it is off.
  const btcHybridStrategies = (isEnabled ? (data?.items ?? []) : []).filter(
    (strategy) => strategy.can_allocate && isBtcVault(strategy),
  );
  return {
    btcHybridStrategies,
    hasBtcHybridStrategies: btcHybridStrategies.length > 0,
    isLoading,
  };
}
