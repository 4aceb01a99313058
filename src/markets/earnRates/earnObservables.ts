/*
 * Derives what the earn badges and banners show from a few shared queries: strategies, bonded
 * strategies, allocations and the auto-allocate status. Derived observables read these through
 * `flow$`, so one answer serves many readers. The ones for a single asset or key are memoized, and
 * the same argument gives the same observable again. Rates themselves are worked out by the
 * functions in `rates`, once for all assets, and then looked up.
 */
import { flow$, fromObservableStore$ } from '@frontend/app-core';
import {
  type EarnStrategy,
  getAssetAutoEarn,
  getStrategyApy,
  isAutoEarnStrategy,
  isEarning,
  toStrategiesOfNow,
} from '@frontend/earn-sdk';
import { createAuthenticatedZwebQueryObservable, featureFlags$ } from '@frontend/trade-foundation';
import {
  createGetAutoAllocateStatusQueryOptions,
  createListAllocationsQueryOptions,
  createListStrategiesQueryOptions,
} from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { appStore$, gate$ } from '../../base/observables';

import { isBtcVault } from './rates/btcVault';
import { getRatesByAsset, groupStrategies } from './rates/strategyGroups';
import { parseApyValue } from './rates/strategyRange';

const NEW_NAMES = { preferred_asset_name: 'new' };

/** As `useListStrategies`, for whoever can't call a hook. */
function createStrategies$(query: object) {
  // The caller's query is spread last, so it adds to the naming parameter and could also replace
  // it.
  const list$ = createAuthenticatedZwebQueryObservable(() =>
    createListStrategiesQueryOptions({ params: { query: { ...NEW_NAMES, ...query } } }),
  );
  // A list that has not arrived stays undefined here, which keeps it apart from an empty one.
  return flow$(() => {
    const list = list$.get();
    return list && toStrategiesOfNow(list, backendNow()).items;
  });
}

// The badges of a long list share these queries.
const knownStrategies$ = createStrategies$({});
/**
 * For readers that need an array. `assetAutoEarn$` reads the known list instead and passes on that
 * it is still missing.
 */
const strategies$ = flow$(() => knownStrategies$.get() ?? []);
const knownBondedStrategies$ = createStrategies$({ lock_type: ['bonded'] });
const bondedStrategies$ = flow$(() => knownBondedStrategies$.get() ?? []);
const sources$ = createAuthenticatedZwebQueryObservable(() =>
  createGetAutoAllocateStatusQueryOptions(),
);
const quote$ = fromObservableStore$(appStore$.quote);
/**
 * The quote currency is read inside the callback, as the converted amounts depend on it.
 */
const allocations$ = createAuthenticatedZwebQueryObservable(() =>
  createListAllocationsQueryOptions({
    params: { query: { ...NEW_NAMES, converted_asset: quote$.get() } },
  }),
);

const prefersApy$ = featureFlags$('enableAPYConversion');
const hasBtcVault$ = featureFlags$('enableBtcVault');

/** In per cent; nothing for a strategy that tells no rate. */
export function getAutoEarnRateRange(strategy: EarnStrategy, preferApy: boolean) {
  const promotion = strategy.promotions?.[0];
  // With `||`, a promotion whose APY is missing, zero or unreadable gives way to the strategy's
  // own APY.
  const apy = parseApyValue(promotion?.apy) || getStrategyApy(strategy);
  if (preferApy && apy > 0) return { low: apy, high: apy };
  // Reached when an APR is wanted or no APY is known. An estimate without a low uses its high for
  // both ends: a high of "5" gives 5 to 5.
  const estimate = promotion?.apr_estimate ?? strategy.apr_estimate;
  return estimate && { low: Number(estimate.low ?? estimate.high), high: Number(estimate.high) };
}

const autoEarnStrategies$ = flow$(() => strategies$.get().filter(isAutoEarnStrategy));

/** What auto-earn pays, in per cent, under a key such as "USDG_currency". */
export const assetEarnStrategyRange$ = weakMapMemoize((key: string) =>
  flow$(() => {
    // One strategy answers to both endings, so "USDG_currency" and "USDG_tokenized_asset" find the
    // same one; the first in the list wins.
    const strategy = autoEarnStrategies$
      .get()
      .find(({ asset }) => [`${asset}_currency`, `${asset}_tokenized_asset`].includes(key));
    return strategy && getAutoEarnRateRange(strategy, prefersApy$.get());
  }),
);

export const autoEarnStrategiesCount$ = flow$(() => autoEarnStrategies$.get().length);

const rewardsGate$ = gate$('consumer_mobile_enable_rewards');

/**
 * False until the allocations have arrived, since eligibility must be exactly true.
 */
export const isAutoEarnAvailable$ = flow$(
  () =>
    rewardsGate$.get().value &&
    allocations$.get()?.auto_allocate?.eligible === true &&
    autoEarnStrategiesCount$.get() > 0,
);

/** As `useAssetAutoEarn`, for whoever can't call a hook. */
export const assetAutoEarn$ = weakMapMemoize((asset: string) =>
  flow$(() => getAssetAutoEarn(knownStrategies$.get(), sources$.get(), asset)),
);

/** By asset; of several strategies for one, the last. */
export const bondedEarnStrategiesMap$ = flow$(
  (): Readonly<Record<string, EarnStrategy>> =>
    Object.fromEntries(bondedStrategies$.get().map((strategy) => [strategy.asset, strategy])),
);

/**
 * The leading 0 is the answer for an empty list, where `Math.max` alone would give minus infinity.
 * Unreadable rates count as 0 as well.
 */
const maxOfBonded$ = (rateOf: (strategy: EarnStrategy) => string | undefined) =>
  flow$(() => Math.max(0, ...bondedStrategies$.get().map((one) => parseApyValue(rateOf(one)))));

/**
 * A promotion's estimate replaces the usual one even where it is lower.
 */
export const maxBondedEarnApr$ = maxOfBonded$(
  ({ promotions, apr_estimate }) => (promotions?.[0]?.apr_estimate ?? apr_estimate)?.high,
);
export const maxBondedEarnApy$ = maxOfBonded$(({ promotions, apy }) => promotions?.[0]?.apy ?? apy);

// What was asked back earns no more.
const activeAllocations$ = flow$(() => allocations$.get()?.items.filter(isEarning) ?? []);

/**
 * Joins each offered strategy with the active allocation of the same id. `groupStrategies` needs
 * it to tell what is earning now from what is merely open, and an earning strategy decides the
 * rate of its asset.
 */
const ratesByAsset$ = flow$(() => {
  const allocations = activeAllocations$.get();
  const offered = strategies$
    .get()
    .filter((strategy) => hasBtcVault$.get() || !isBtcVault(strategy));
  const strategies = offered.map((strategy) => ({
    ...strategy,
    allocation: allocations.find(({ strategy_id }) => strategy_id === strategy.id),
  }));
  // No test for held assets is passed, so open strategies without a promotion are grouped as
  // buy-to-earn. The highest rate is the same, as `getRatesByAsset` pools all open groups.
  return getRatesByAsset(groupStrategies(strategies), prefersApy$.get());
});

/** What an asset earns, or else the best that it could. */
export const assetRate$ = weakMapMemoize((asset: string) =>
  flow$(() => ratesByAsset$.get().get(asset)),
);

/**
 * Goes by the allocation's native asset and needs no strategy list, so it can be true while
 * `assetRate$` has nothing yet.
 */
export const isEarning$ = weakMapMemoize((asset: string) =>
  flow$(() => activeAllocations$.get().some(({ native_asset }) => native_asset === asset)),
);
