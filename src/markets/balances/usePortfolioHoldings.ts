import { type PairsMap, useAssets, usePairs } from '@frontend/formatting-core';
import { useIsVisible } from '@frontend/hooks';
import {
  type PortfolioDetailAnswer,
  usePortfolioDetailAnswer,
  usePortfolioSdkSettings,
} from '@frontend/portfolio-sdk';
import { type AssetInfo, selectResult } from '@frontend/zweb-internal-handlers';
import { lruMemoize, weakMapMemoize } from '@reduxjs/toolkit';
import { Decimal } from 'decimal.js';
import {
  useFuturesGap,
  useFuturesValue,
  useIdleFuturesMargin,
  withDollars,
  withFuturesMargin,
} from '../futures';
import {
  DEFAULT_PORTFOLIO_DETAIL_REFETCH_INTERVAL,
  getShareSymbol,
  useLiveFigure,
  useShareSubscriptions,
  useTickerSubscriptions,
} from '../markets';

import { type Holding, toHoldings } from './holdings';
import { useCountedOnChain } from './onChain/useDexPortfolio';
import { getTotalValue } from './valuation';

/** How many screens can stand over each other, each with lists of its own. */
const SCREENS = 4;

/** Worked out once for all who ask, and gone with the answer. */
const holdingsFrom = weakMapMemoize((answer: PortfolioDetailAnswer) =>
  lruMemoize(
    (
      time: number,
      assets: Record<string, AssetInfo | undefined>,
      pairs: PairsMap | undefined,
      margin: number,
      worth: string,
    ) => {
      const isMarket = (base: string, quote: string) => Boolean(pairs?.[base]?.[quote]);
      const detail = withDollars(selectResult(answer), margin);
      return withFuturesMargin(toHoldings(detail, time, { assets, isMarket }), { margin, worth });
    },
    { maxSize: SCREENS },
  ),
);

/** By socket. Each figure on the page asks, and there are hundreds. */
const listMarkets = weakMapMemoize((holdings: readonly Holding[]) => {
  const symbols = holdings.flatMap(({ changePath = [] }) => changePath.map(({ symbol }) => symbol));
  return {
    coins: symbols.filter((symbol) => !getShareSymbol(symbol)),
    shares: symbols.flatMap((symbol) => getShareSymbol(symbol) ?? []),
  };
});

const NONE: readonly Holding[] = [];

/**
 * What the customer owns; nothing while that is not known. While the screen is shown, it is asked
 * for again and again, and the markets that give its prices are followed.
 */
export function usePortfolioHoldings() {
  const isVisible = useIsVisible();
  const { data, dataUpdatedAt, isPaused, errorUpdatedAt, refetch } = usePortfolioDetailAnswer({
    options: { refetchInterval: isVisible && DEFAULT_PORTFOLIO_DETAIL_REFETCH_INTERVAL },
  });
  const { assets } = useAssets();
  const pairs = usePairs();
  const { margin, worth } = useIdleFuturesMargin();
  const holdings = data && holdingsFrom(data)(dataUpdatedAt, assets, pairs, margin, worth);
  const { coins, shares } = listMarkets(holdings ?? NONE);
  useTickerSubscriptions(coins);
  useShareSubscriptions(shares);

  // Unlike the query's own error, this lasts through the next attempt. Offline, it is paused.
  const isFailing = errorUpdatedAt > dataUpdatedAt || isPaused;
  const isLoading = usePortfolioSdkSettings().isAuthenticated && !data && !isFailing;
  return { holdings, isLoading, isFailing, isPaused, updatedAt: dataUpdatedAt, refetch };
}

/**
 * The total of the portfolio at live prices, in the customer's currency, with the futures account
 * and the customer's own wallet; nothing while any of them is still to come. What can't be had is left out,
 * and a notice says so.
 */
export function usePortfolioBalances() {
  const { holdings, isLoading } = usePortfolioHoldings();
  const own = useLiveFigure((prices) => holdings && getTotalValue(holdings, prices));
  const futures = useFuturesValue() ?? 0;
  const areFuturesLoading = useFuturesGap() === 'loading';
  const onChain = useCountedOnChain();
  const isWhole = !areFuturesLoading && !onChain.isLoading;
  return {
    balance:
      own !== undefined && isWhole
        ? Decimal.sum(own, futures, onChain.total ?? 0).toFixed()
        : undefined,
    isLoading: isLoading || (own !== undefined && !isWhole),
  };
}
