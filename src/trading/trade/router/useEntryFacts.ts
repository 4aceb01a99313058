import { quoteSelector } from '@frontend/app-core';
import { type AccountBalances, data, findPtlAsset } from '@frontend/cts-core';
import { parseDecimal } from '@frontend/formatting-core';
import { isAskedAnew } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { tradingAccessSelector } from '@frontend/onboarding-mobile';
import type { AssetReference } from '@frontend/trading-utils';
import { useSelector, useStore } from 'react-redux';
import { ptlAssetsMapSelector, ptlAssetsSelector } from '../../../base/observables';
import {
  type AssetUses,
  useBundleConfig,
  useIsEquitiesEnabled,
  useTokenizedAssetsConfig,
} from '../../../markets/markets';

import { useEquitiesPDTRestriction } from '../define/equities/useEquitiesPDTRestriction';
import { getHasSeenTokenizedAssetsBundlesUnlockIntro } from '../search/unlockIntro';
import {
  type CustomerFacts,
  type EntryFacts,
  isConvertDefineSupportedAsset,
  STATUS_LOADING,
} from './entryChecks';

const { useGetPortfolioDetail } = data.getPortfolioDetail;

export const useCustomerFacts = (): CustomerFacts => ({
  isSignedIn: useSelector(isAuthenticatedSelector),
  access: useSelector(tradingAccessSelector),
});

function getBalanceFacts(
  balances: AccountBalances | undefined,
  asset: AssetReference | undefined,
  cash: string,
) {
  // Nobody is told that they own nothing because their balances could not be read.
  if (!balances) return { hasBalanceToSell: true, isAllLocked: false, hasBalanceToConvert: true };
  const { cash_balance: total, avail_trade: free } = (asset && balances.get(asset)) ?? {};
  const isHeld = (one: AssetReference) => parseDecimal(balances.get(one)?.amount)?.gt(0) ?? false;
  const held = balances.keys().filter(isHeld);
  return {
    hasBalanceToSell: asset ? isHeld(asset) : held.some((one) => one.asset !== cash),
    isAllLocked: Number(total) > 0 && parseDecimal(free)?.isZero() === true,
    hasBalanceToConvert: held.some(isConvertDefineSupportedAsset),
  };
}

/** What is known right now. A press waits for nothing but what would refuse it. */
export function useEntryFacts() {
  const customer = useCustomerFacts();
  const quote = useSelector(quoteSelector);
  const store = useStore<Parameters<typeof ptlAssetsSelector>[0]>();
  const equities = useIsEquitiesEnabled();
  const tokenizedAssets = useTokenizedAssetsConfig();
  const bundles = useBundleConfig();
  const { data: restriction } = useEquitiesPDTRestriction();
  const portfolio = useGetPortfolioDetail({
    params: { query: { quote: { asset: quote, class: 'currency' } } },
    options: { enabled: customer.isSignedIn },
  });

  function getStatus(asset: AssetReference | undefined): string | undefined {
    // The instant-trade list has no bundles: the backend judges one by its assets.
    if (asset?.asset_class === 'bundle') return 'tradable';
    // A press that had to wait is repeated when its button may be gone, and learns nothing more.
    const state = store.getState();
    if (!ptlAssetsSelector(state)) return STATUS_LOADING;
    return (
      asset && findPtlAsset(ptlAssetsMapSelector(state), asset.asset, asset.asset_class)?.status
    );
  }

  return (asset: AssetReference | undefined): Omit<EntryFacts, keyof AssetUses> => ({
    ...customer,
    ...bundles,
    ...getBalanceFacts(portfolio.data, asset, quote),
    areBalancesAskedAnew: isAskedAnew(portfolio),
    canOnboardForTokenizedAssets: tokenizedAssets.canOnboard,
    canOnboardForEquities: equities.canOnboard,
    // Nobody is refused over a stock account that has yet to load.
    canTradeEquities: equities.canTrade || equities.isLoading,
    hasSeenTokenizedUnlockIntro: getHasSeenTokenizedAssetsBundlesUnlockIntro(),
    isPDTRestricted: restriction?.isPDTRestricted ?? false,
    status: getStatus(asset),
  });
}
