import { useAssetFormatter } from '@frontend/formatting-core';
import { useSelector } from 'react-redux';
import { balancesVisibilitySelector } from '../../../base/preferences';
import { usePortfolioDetail } from '../../../markets/markets';

import { toTransferable } from './transfer';

export const useTransferable = (accountId: string | undefined) =>
  usePortfolioDetail({
    accountId,
    select: ({ assets, currency }) => ({ currency, balances: toTransferable(assets) }),
  });

export const useAmountFormatter = (asset: string) =>
  useAssetFormatter(asset, { decimals: 'asset', rounding: 'down' });

export function useFormattedBalance(balance: string, asset: string): string {
  const format = useAmountFormatter(asset);
  return useSelector(balancesVisibilitySelector) ? format(balance) : format.obscure(balance);
}
