import { queryRequestParam } from '@frontend/app-core';
import { type AccountBalances, data, useGetUserAssetInfo } from '@frontend/cts-core';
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

/** What may be traded of an asset: "0" for none, and nothing while it is not known. */
export function useHeldAmount(asset: AssetReference | undefined): string | undefined {
  const { data: amount, dataUpdatedAt } = useBalanceQuery(
    asset?.asset,
    asset?.asset_class ?? 'currency',
  );
  return asset && dataUpdatedAt ? (amount ?? '0') : undefined;
}

export function useSpendInputAsset(code: string | undefined) {
  const { data: assets } = useGetUserAssetInfo({
    params: { query: queryRequestParam },
    options: { staleTime: Number.POSITIVE_INFINITY },
  });
  return assets?.find(({ asset }) => asset === code);
}
