import { queryRequestParam } from '@frontend/app-core';
import { type AccountBalances, data, useGetUserAssetInfo } from '@frontend/cts-core';
import { keepFailure } from '@frontend/hooks';
import type { AssetReference } from '@frontend/trading-utils';
import { useCallback } from 'react';
import { useDisplayCurrency } from '../../../../markets/markets';

function useBalanceQuery(code: string | undefined, assetClass: string) {
  const quote = { asset: useDisplayCurrency(), class: 'currency' };
  const select = useCallback(
    (balances: AccountBalances) =>
      code ? balances.get({ asset: code, asset_class: assetClass })?.amount : undefined,
    [code, assetClass],
  );
  return data.getPortfolioDetail.useGetPortfolioDetail({
    params: { query: { quote } },
    options: { select },
  });
}

/** Its data is missing for a currency that the customer doesn't hold. */
export const useGetCurrencyBalance = (code: string | undefined) =>
  useBalanceQuery(code, 'currency');

export function useHolding(asset: AssetReference | undefined) {
  const query = useBalanceQuery(asset?.asset, asset?.asset_class ?? 'currency');
  const isKnown = query.dataUpdatedAt > 0;
  return {
    amount: asset && isKnown ? (query.data ?? '0') : undefined,
    /** It can't be told for now, which keeps nobody from trading it. */
    isMissing: !isKnown && keepFailure(query).isError,
  };
}

/** What may be traded of an asset: "0" for none, and nothing while it is not known. */
export const useHeldAmount = (asset: AssetReference | undefined) => useHolding(asset).amount;

export function useSpendInputAsset(code: string | undefined) {
  const { data: assets } = useGetUserAssetInfo({
    params: { query: queryRequestParam },
    options: { staleTime: Number.POSITIVE_INFINITY },
  });
  return assets?.find(({ asset }) => asset === code);
}
