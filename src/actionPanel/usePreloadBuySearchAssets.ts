/*
 * Runs the buy search's asset hook ahead of time and ignores what it returns.
 */
import { useIsSearchApiInTradeEnabled } from '../trade/context';
import { useDiscoverabilityAssets } from '../trade/search/useDiscoverabilityAssets';

export function usePreloadBuySearchAssets({ enabled }: { enabled: boolean }): void {
  // The flag's hook stands before the && so that it runs on each render, even when enabled is
  // false.
  useDiscoverabilityAssets({ mode: 'buy', enabled: useIsSearchApiInTradeEnabled() && enabled });
}
