import { flow$, useTap } from '@frontend/app-core';
import { createPortfolioDetailQueryOptions, getAssetAllocations } from '@frontend/portfolio-sdk';
import {
  type AssetLike,
  createAuthenticatedZwebQueryObservable,
  getKey,
} from '@frontend/trade-foundation';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { displayCurrency$ } from '../prices/displayCurrency';
import { type HeldAsset, selectHeldAssets } from './portfolioDetail';

/** Follows the answer that the screens poll; nothing while signed out. */
export const portfolioDetail$ = createAuthenticatedZwebQueryObservable(() =>
  createPortfolioDetailQueryOptions({
    params: { quoteCurrency: displayCurrency$.get() },
    options: { select: selectHeldAssets },
  }),
);

export const portfolioDetailCurrency$ = flow$(() => portfolioDetail$.get()?.currency);

const NOTHING_HELD: readonly HeldAsset[] = [];

export const portfolioAssets$ = flow$(() => portfolioDetail$.get()?.assets ?? NOTHING_HELD);

/** By `getKey`. */
export const portfolioDetailAssetMap$ = flow$(
  (): Readonly<Record<string, HeldAsset>> =>
    Object.fromEntries(
      portfolioAssets$
        .get()
        .map((held) => [getKey({ asset: held.asset, asset_class: held.class }), held]),
    ),
);

/** One entry, by its `getKey`. */
export const portfolioDetailByAsset$ = weakMapMemoize((key: string) =>
  flow$(() => portfolioDetailAssetMap$.get()[key]),
);

export const portfolioCurrencyNonEquityList$ = flow$(() =>
  portfolioAssets$
    .get()
    .flatMap((held) => ((held.class ?? 'currency') === 'currency' ? held.asset : [])),
);

const allocations$ = flow$(() => {
  const assets = portfolioAssets$
    .get()
    .map((held) => ({ ...held, cash_value: String(held.cash_value) }));
  return getAssetAllocations({ assets }) ?? {};
});

/** An asset's share of the portfolio, by its code. */
export const assetAllocation$ = weakMapMemoize((asset: string) =>
  flow$(() => allocations$.get()[asset]),
);

const isDetailKnown$ = flow$(() => portfolioDetail$.get() !== undefined);

/** For the rows of a long list, which share one query. A balance that isn't known is not zero. */
export const useHeldAsset = (asset: AssetLike) => ({
  held: useTap(portfolioDetailByAsset$(getKey(asset))),
  isKnown: useTap(isDetailKnown$),
});
