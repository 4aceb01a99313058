import { flow$, fromObservableStore$, useTap } from '@frontend/app-core';
import type { PtlAssets } from '@frontend/cts-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { equityTickersStore$, tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import type { BundleEntry } from '@frontend/trade-foundation';
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { allPricesReadAt$ } from './prices/allPricesRead';
import { changeOfAsset } from './prices/changeOfAsset';

type Allocations = ReferenceBundle['allocations'];

export const isOfEquities = ({ data }: BundleEntry) =>
  data.allocations?.some(({ asset }) => asset.asset_class === 'equity') === true;

/** Equities do not stand in the instant-trade list, so it cannot speak against their bundles. */
export function isBundleTradable(bundle: BundleEntry, ptlAssets: PtlAssets): boolean {
  if (isOfEquities(bundle)) return true;
  const assets = bundle.data.allocations?.map(({ asset }) => asset) ?? [];
  return assets.length > 0 && assets.every(({ asset }) => ptlAssets[asset]?.status === 'tradable');
}

/** The weighted change of the day as a fraction; nothing while a part's price is not known. */
export function getBundlePerformanceFromAllocations(
  allocations: Allocations,
  prices: Readonly<Record<string, { change: number } | undefined>>,
): number | undefined {
  let change = 0;
  let totalWeight = 0;
  for (const { asset, weight } of allocations) {
    const price = prices[asset.asset];
    if (!price) return undefined;
    change += price.change * Number(weight);
    totalWeight += Number(weight);
  }
  return totalWeight > 0 ? change / totalWeight : undefined;
}

/** Does not follow the prices, so that a list sorted by it stays still. */
export function calculateBundlePerformance({ data: { allocations = [] } }: BundleEntry): number {
  const prices = allocations.map(({ asset }) => [asset.asset, changeOfAsset(asset, 'peek')]);
  return getBundlePerformanceFromAllocations(allocations, Object.fromEntries(prices)) ?? 0;
}

const tickers$ = fromObservableStore$(tickersStore$.tickers);
const equityTickers$ = fromObservableStore$(equityTickersStore$.tickers);

/** Shares and their tokens stand in no list of all prices: each has one once something shows it. */
const knownPrices$ = flow$(
  () => Object.keys(tickers$.get()).length + Object.keys(equityTickers$.get()).length,
);

const calculation$ = flow$(() => {
  allPricesReadAt$.get();
  knownPrices$.get();
  return (bundle: BundleEntry) => calculateBundlePerformance(bundle);
});

/** For sorting by the day's change: another function once all prices are read, or one more is known. */
export const useBundlePerformanceCalculation = () => useTap(calculation$);

const hasSeenIntro = defineStoredValue('bundles.hasSeenIntro', {
  default: false,
  owner: 'customer',
});

export const setHasSeenBundlesIntro = () => hasSeenIntro.set(true);

const hasSeenEquitiesIntro = defineStoredValue('bundles.hasSeenEquitiesIntro', {
  default: false,
  owner: 'customer',
});

export const setHasSeenEquitiesBundlesIntro = () => hasSeenEquitiesIntro.set(true);

export function useBundleConfig({ enabled = true }: { enabled?: boolean } = {}) {
  const [isIntroSeen] = useStoredValue(hasSeenIntro);
  const [isEquitiesIntroSeen] = useStoredValue(hasSeenEquitiesIntro);
  const isIntroShort = useBooleanFlag('bundlesShortIntro');
  return {
    enabled: useBooleanFlag('bundlesEnabled') && enabled,
    /** Bundles of stocks, and what their risk means, are explained apart. */
    canOnboardForEquitiesBundles: !isEquitiesIntroSeen,
    /** The introduction on one page. */
    shouldTakeToBanner: !isIntroSeen && isIntroShort,
    /** Bundles are explained once, before the first buy. */
    shouldTakeToIntro: !isIntroSeen,
  };
}

export const useIsBundlesEnabled = (options?: { enabled?: boolean }): boolean =>
  useBundleConfig(options).enabled;
