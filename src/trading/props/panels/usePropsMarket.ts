import { useTap } from '@frontend/app-core';
import {
  getBookSource,
  parseBaseAsset,
  useGetExternalPairs,
  useListAscendoAccounts,
} from '@frontend/props-trading';
import { useGetAscendoTradingFees } from '@frontend/zweb-internal-handlers';
import { useAssetName } from '../../../markets/markets';

export interface PropsPanelParams {
  accountId: string;
  symbol: string;
}

/** What both panels know of the market that they trade. */
export function usePropsMarket({ accountId, symbol }: PropsPanelParams) {
  const base = parseBaseAsset(symbol);
  const book = useTap(getBookSource(symbol));
  const pair = useGetExternalPairs({ options: { select: (pairs) => pairs.get(symbol) ?? null } });
  const fees = useGetAscendoTradingFees();
  const account = useListAscendoAccounts({
    options: {
      select: ({ data }) => data.result.find(({ account_id }) => account_id === accountId) ?? null,
    },
  });
  return {
    base,
    name: useAssetName({ asset: base, asset_class: 'currency' }) ?? base,
    book,
    pair,
    account,
    fees,
  };
}
