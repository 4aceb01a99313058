/*
 * Fits the shared portfolio query and asset formatter to transfers: balances are reduced to what
 * can move, and amounts are rounded down so none looks larger.
 */
import { useAssetFormatter } from '@frontend/formatting-core';
import { usePortfolioDetail } from '../../../markets/markets';

import { toTransferable } from './transfer';

export const useTransferable = (accountId: string | undefined) =>
  usePortfolioDetail({
    accountId,
    select: ({ assets, currency }) => ({ currency, balances: toTransferable(assets) }),
  });

export const useAmountFormatter = (asset: string, { isOwn = false } = {}) =>
  useAssetFormatter(asset, { decimals: 'asset', rounding: 'down', isOwn });
