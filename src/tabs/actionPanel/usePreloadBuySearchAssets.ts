import { useIsSearchApiInTradeEnabled } from '../../trading/trade/context';
import { useDiscoverabilityAssets } from '../../trading/trade/search/useDiscoverabilityAssets';

export function usePreloadBuySearchAssets({ enabled }: { enabled: boolean }): void {
  useDiscoverabilityAssets({ mode: 'buy', enabled: useIsSearchApiInTradeEnabled() && enabled });
}
