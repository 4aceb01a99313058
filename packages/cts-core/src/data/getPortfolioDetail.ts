import { AssetMap } from '@frontend/trading-utils';
import { type PortfolioDetailAsset, selectResult } from '@frontend/zweb-internal-handlers';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { Decimal } from 'decimal.js';
import { useCallback } from 'react';
import { type getPortfolioDetail, useGetPortfolioDetail as useDetail } from '../operations';
import { asTradeRequest } from '../request';
import { trimDecimals } from '../util';
import { type AnswerOf, type DataArgs, useDataOptions } from './dataQuery';
import { findPtlAsset, type PtlAssets, useGetPtlAssets } from './getPtlAssets';

type Answer = AnswerOf<typeof getPortfolioDetail>;

export interface AccountBalance extends PortfolioDetailAsset {
  /** What may be traded of the holding. */
  amount: string;
  /** The same in the currency that was asked for. */
  amount_in_display: string;
}

export type AccountBalances = AssetMap<AccountBalance>;

/** With `ptlAssets`, an amount has no more decimals than a trade takes. */
function toBalance(entry: PortfolioDetailAsset, ptlAssets?: PtlAssets): AccountBalance {
  const amount = entry.avail_trade ?? entry.cash_balance;
  const decimals = findPtlAsset(ptlAssets, entry.asset, entry.class)?.decimals;
  return {
    ...entry,
    amount: decimals === undefined ? amount : trimDecimals(amount, { decimals }),
    amount_in_display: entry.avail_trade_value ?? entry.cash_value,
  };
}

/** A bundle is held through its coins: it is worth what they are, and has no units of its own. */
function bundleBalancesOf(assets: readonly PortfolioDetailAsset[]) {
  const worth = new Map<string, Decimal>();
  for (const { bundles = [], cash_balance, cash_value } of assets) {
    const held = new Decimal(cash_balance);
    for (const { id, balance, value } of bundles) {
      // Without a worth of its own, a part has its share of the holding's.
      const share = held.isZero() ? 0 : Decimal.mul(cash_value, balance).div(held);
      worth.set(id, Decimal.add(worth.get(id) ?? 0, value ?? share));
    }
  }
  return [...worth].map(([asset, value]) => {
    const amount = value.toFixed();
    const balance = { asset, class: 'bundle', cash_balance: amount, cash_value: amount };
    return [
      { asset, asset_class: 'bundle' },
      { ...balance, amount, amount_in_display: amount } satisfies AccountBalance,
    ] as const;
  });
}

/** Worked out once for all who read it. */
const toBalances = weakMapMemoize((answer: Answer, ptlAssets?: PtlAssets): AccountBalances => {
  // Fees that are still to be charged stand among the assets, but nobody owns them.
  const assets = selectResult(answer).assets.filter(({ asset }) => asset !== 'FEE');
  return new AssetMap<AccountBalance>([
    ...assets.map(
      (entry) =>
        [
          { asset: entry.asset, asset_class: entry.class ?? 'currency' },
          toBalance(entry, ptlAssets),
        ] as const,
    ),
    ...bundleBalancesOf(assets),
  ]);
});

export function useGetPortfolioDetail<Selected = AccountBalances>({
  params,
  options: { trimAccountBalances = false, ...options } = {},
}: DataArgs<Answer, AccountBalances, Selected> & { options?: { trimAccountBalances?: boolean } }) {
  const { data } = useGetPtlAssets({
    options: {
      enabled: trimAccountBalances && options.enabled !== false,
      subscribed: trimAccountBalances,
    },
  });
  const ptlAssets = trimAccountBalances ? data : undefined;
  const byAsset = useCallback((answer: Answer) => toBalances(answer, ptlAssets), [ptlAssets]);
  return useDetail({ params: asTradeRequest(params), options: useDataOptions(byAsset, options) });
}
