/*
 * Calls the buy-mode asset hook and drops its result.
 */
import { useDiscoverabilityAssets, useIsSearchApiInTradeEnabled } from '../../trading/trade';

export function usePreloadBuySearchAssets({ enabled }: { enabled: boolean }): void {
  // The hook stands left of `&&` so that it runs on each render, whatever `enabled` is.
  useDiscoverabilityAssets({ mode: 'buy', enabled: useIsSearchApiInTradeEnabled() && enabled });
}
