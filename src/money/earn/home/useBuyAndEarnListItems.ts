/*
 * Lists the assets that can be bought and then put to earn, once by rate and once by market
 * capitalisation. Strategies are first narrowed to those open to allocation, then reduced to one
 * entry per asset; both orders come from that same list.
 */
import {
  type EarnStrategy,
  isAutoEarnStrategy,
  isBondedStrategy,
  isHybridStrategy,
  isRestakingStrategy,
  useListStrategies,
} from '@frontend/earn-sdk';
import { useMemo } from 'react';
import {
  getHighestRate,
  isBtcVault,
  useIsAprToApyEnabled,
  useIsBtcVaultEnabled,
} from '../../../markets/earnRates';
import { useSortByCryptoMarketCap } from '../../../markets/search';

interface BuyAndEarnItem {
  asset: { asset: string; asset_class: 'currency' };
}

/** Each asset once, that of the best rate first. */
export function sortAssetsByRate(strategies: readonly EarnStrategy[], preferApy: boolean) {
  const rates = new Map<string, number>();
  // With ETH at 3 and 5 and SOL at 4, ETH keeps 5 and comes before SOL. Assets of equal rate stay
  // in the order in which they first appeared.
  for (const strategy of strategies) {
    const rate = getHighestRate([strategy], preferApy);
    rates.set(strategy.asset, Math.max(rate, rates.get(strategy.asset) ?? 0));
  }
  return [...rates].sort(([, one], [, other]) => other - one).map(([asset]) => asset);
}

const toItem = (asset: BuyAndEarnItem['asset']): BuyAndEarnItem => ({ asset });

/** What can be bought and then be put into staking or a vault, in either order. */
export function useBuyAndEarnListItems() {
  const preferApy = useIsAprToApyEnabled();
  const isBtcVaultEnabled = useIsBtcVaultEnabled();
  const query = useListStrategies();
  const { data } = query;
  const assets = useMemo(() => {
    // Until the strategies have loaded this is empty, so callers need the query's state to tell
    // that from no offer.
    const open = (data?.items ?? []).filter(
      (strategy) =>
        strategy.can_allocate &&
        !isAutoEarnStrategy(strategy) &&
        !isRestakingStrategy(strategy) &&
        (isBtcVaultEnabled || !isBtcVault(strategy)),
    );
    const main = open.filter((each) => isBondedStrategy(each) || isHybridStrategy(each));
    // Some countries have neither staking nor vaults.
    return sortAssetsByRate(main.length > 0 ? main : open, preferApy).map(
      (asset): BuyAndEarnItem['asset'] => ({
        asset,
        asset_class: 'currency',
      }),
    );
  }, [data, preferApy, isBtcVaultEnabled]);
  const ranked = useSortByCryptoMarketCap({ assets });
  // Memoised, so both lists keep their identity until the assets or their ranking change.
  const bondedOrHybridBuyAndEarnListItems = useMemo(
    () => ({ byApr: assets.map(toItem), byMarketCap: ranked.map(toItem) }),
    [assets, ranked],
  );
  return { bondedOrHybridBuyAndEarnListItems, query };
}
