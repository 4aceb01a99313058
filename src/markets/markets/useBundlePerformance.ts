/*
 * Works out how a bundle has performed from the changes of the assets it holds, as observables
 * that components can read without rendering for each price. Opening the price channels is kept
 * apart from the calculation: the hooks subscribe to what the allocations need, while
 * `performanceOf$` reads the current changes. Shares and coins use different channels, so the type
 * of the bundle decides which hook subscribes.
 */
import { flow$, useTap } from '@frontend/app-core';
import type { BundleEntry } from '@frontend/trade-foundation';
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { getBundlePerformanceFromAllocations } from './bundles';
import { getEquitySymbol } from './equities/equitySymbols';
import { changeOfAsset } from './prices/changeOfAsset';
import { priceConversionPath$ } from './prices/pricesStore';
import { changeTrend } from './prices/trend';
import { useShareSubscriptions, useTickerSubscriptions } from './prices/useTickerSubscriptions';

export type Allocations = ReferenceBundle['allocations'];

/**
 * One shared array: a new one for each render would defeat the memos that depend on it.
 */
const NO_ALLOCATIONS: Allocations = [];

const isShare = ({ asset }: Allocations[number]) => asset.asset_class === 'equity';

const holds = ({ allocations = [] }: ReferenceBundle, assetClass: string) =>
  allocations.some(({ asset }) => asset.asset_class === assetClass);

export const bundleHasTokenizedAssets = (data: ReferenceBundle) => holds(data, 'tokenized_asset');
export const bundleHasEquityAssets = (data: ReferenceBundle) => holds(data, 'equity');

export type BundleTypes = 'tokenized' | 'crypto' | 'equity';

export function getBundleType(data: ReferenceBundle): BundleTypes {
  // Tokenized assets win over shares in a mixed bundle. One with neither, or with no allocations,
  // counts as crypto.
  if (bundleHasTokenizedAssets(data)) return 'tokenized';
  return bundleHasEquityAssets(data) ? 'equity' : 'crypto';
}

/**
 * Changes are keyed by asset code. The style is derived from the combined change, so the two can't
 * disagree.
 */
function performanceOf$(allocations: Allocations) {
  const percentChange = flow$(() =>
    getBundlePerformanceFromAllocations(
      allocations,
      Object.fromEntries(
        allocations.map(({ asset }) => [asset.asset, changeOfAsset(asset, 'get')]),
      ),
    ),
  );
  return { percentChange, percentChangeStyle: flow$(() => changeTrend(percentChange.get())) };
}

export type BundlePerformance = ReturnType<typeof performanceOf$>;

/** While not `enabled` it opens no channel, and shows the prices that others keep fresh. */
export function useBundleAllocationObservable(allocations = NO_ALLOCATIONS, enabled = true) {
  // As one text, which stays the same while the markets do.
  const symbols$ = useMemo(
    () =>
      flow$(() =>
        allocations
          .flatMap(({ asset }) => priceConversionPath$(asset.asset).get() ?? [])
          .map(({ symbol }) => symbol)
          .join(' '),
      ),
    [allocations],
  );
  const symbols = useTap(symbols$);
  // Splitting an empty text would give one empty symbol rather than none, hence the check. An
  // asset without a known conversion path adds no symbol.
  useTickerSubscriptions(enabled && symbols ? symbols.split(' ') : []);
  return useMemo(() => performanceOf$(allocations), [allocations]);
}

export const useBundlePerformanceObservable = (bundle: BundleEntry | undefined, enabled = true) =>
  useBundleAllocationObservable(bundle?.data.allocations, enabled);

/** A bundle of shares may hold coins too, whose prices come another way. */
export function useEquitiesBundlePerformanceObservable(
  bundle: BundleEntry | undefined,
  enabled = true,
) {
  const allocations = bundle?.data.allocations ?? NO_ALLOCATIONS;
  const symbols = allocations.filter(isShare).map(({ asset }) => getEquitySymbol(asset.asset));
  useShareSubscriptions(enabled ? symbols : []);
  // Filtering makes a new array, so without the memo the observable of symbols would be built
  // again with each render.
  const others = useMemo(() => allocations.filter((part) => !isShare(part)), [allocations]);
  // Called for its subscriptions only. Its result would leave out the shares, so the one returned
  // below covers all the allocations.
  useBundleAllocationObservable(others, enabled);
  return useMemo(() => performanceOf$(allocations), [allocations]);
}

export function useBundlePerformanceByType(bundle: BundleEntry | undefined): BundlePerformance {
  // One share is enough, unless the bundle also holds tokenized assets. A missing bundle takes the
  // path of the coins, with nothing to subscribe to.
  const isOfEquities = bundle !== undefined && getBundleType(bundle.data) === 'equity';
  // Both hooks run on each render, as the rules of hooks demand, but only the one that fits the
  // bundle opens channels.
  const ofCoins = useBundlePerformanceObservable(bundle, !isOfEquities);
  const ofEquities = useEquitiesBundlePerformanceObservable(bundle, isOfEquities);
  return isOfEquities ? ofEquities : ofCoins;
}
