/*
 * Decides which primary filters are offered, what is chosen in both rows, and what a choice sets
 * off. The primary choice is stored, while the secondary one is component state and is lost on
 * unmount. The stored id is matched against the offer at each render; if it is missing there, the
 * default is shown without overwriting it, so a stored `stocks` returns once the offer has loaded.
 */
import { useTap } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { useIsUnifiedEquitiesHoldexEnabled } from '@frontend/trade-foundation';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useOptionalRoute } from '../../../base/navigation';
import {
  allPricesReadAt$,
  NO_ASSETS,
  useBundlePerformanceCalculation,
  useGetTradableReferenceBundles,
  useIsDexEnabled,
  useIsEquitiesEnabled,
  useTokenizedAssetsConfig,
  useTriggerHapticFeedback,
} from '../../../markets/markets';

import type { HomeFilterType } from './filterTypes';
import {
  getPrimaryFilter,
  getSecondaryFilters,
  PRIMARY_FILTERS,
  type PrimaryFilterId,
} from './homeFilters';
import { useTranslation } from './texts';
import { useEnabledSearchFilters } from './useEnabledSearchFilters';

/**
 * Has to be a filter that is offered unconditionally, because it stands in for a stored one that
 * is not on offer.
 */
const DEFAULT_FILTER = 'cryptocurrencies';

/** Whoever follows a watchlist finds it open at the next start. */
const chosenFilter = defineStoredValue<string>('homePrimaryFilter', {
  default: DEFAULT_FILTER,
  owner: 'customer',
});

function useOfferedFilters() {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { filters = [], isLoading } = useEnabledSearchFilters({ tab: 'all' });
  // During loading the list is empty, so stocks, ETFs and bundles are absent until the offer is
  // known.
  const has = (name: string) => filters.some(({ category }) => category === name);
  const { canSeeETFs } = useIsEquitiesEnabled();
  const hasTokenized = useTokenizedAssetsConfig({ enabled: isAuthenticated }).enabled;
  const areTwinsAmongStocks = useIsUnifiedEquitiesHoldexEnabled() && has('equity');
  // The record type demands an entry for each primary filter. Hooks stand to the left of `&&` here
  // and above, so that they run at each render.
  const isOffered: Record<PrimaryFilterId, boolean> = {
    favorites: isAuthenticated,
    cryptocurrencies: true,
    stocks: has('equity'),
    etfs: has('equity') && canSeeETFs,
    tokenizedAssets: !isLoading && hasTokenized && !areTwinsAmongStocks,
    bundles: has('bundle'),
    perps: useOptionalRoute('FuturesContractSelect') !== undefined,
    dex: useIsDexEnabled() && isAuthenticated,
    forex: !isLoading,
  };
  return PRIMARY_FILTERS.filter((id) => isOffered[id]);
}

/**
 * Whether bundles open at the losers, since the gainers have nothing to show on such a day. It is decided
 * once for each time that they are opened: the list must not change by itself.
 */
function useOpensAtLosers(isOpen: boolean) {
  const { data = NO_ASSETS } = useGetTradableReferenceBundles({ enabled: isOpen });
  // The hook is called once, and the function it returns is applied to each bundle.
  const performances = data.map(useBundlePerformanceCalculation());
  const [decided, decide] = useState<boolean>();
  const areAllRead = useTap(allPricesReadAt$) > 0;
  // Performances that are all 0 count as not yet known. An empty list fails `some` too, which
  // keeps `Math.max` from running without arguments and giving -Infinity.
  const isKnown = areAllRead && performances.some((performance) => performance !== 0);
  // Performances of -1.2, 0 and -3 have a maximum of 0, so there is no gainer; -1.2 and 0.4 have
  // one.
  const hasNoGainer = isKnown ? Math.max(...performances) <= 0 : undefined;
  // A decision once made wins over later prices. Closing gives undefined, so the next opening
  // decides afresh.
  const opensAtLosers = isOpen ? (decided ?? hasNoGainer) : undefined;
  // Setting state while rendering makes React render again at once. The comparison ends this,
  // since both values are equal on the next pass.
  if (opensAtLosers !== decided) decide(opensAtLosers);
  return [opensAtLosers, decide] as const;
}

/** The two rows of filters, and what is chosen in each. */
export function useHomeFilters() {
  const { t } = useTranslation();
  const triggerHaptic = useTriggerHapticFeedback();
  const offered = useOfferedFilters();
  const [primaryId, setPrimaryId] = useStoredValue(chosenFilter);
  const [secondaryId, setSecondaryId] = useState<HomeFilterType>();

  const primary = getPrimaryFilter(t, offered.find((id) => id === primaryId) ?? DEFAULT_FILTER);
  const secondaryFilters = getSecondaryFilters(t)[primary.id] ?? [];
  const [opensAtLosers, setOpensAtLosers] = useOpensAtLosers(primary.id === 'bundles');
  // While the decision is for the losers, it overrides the secondary choice.
  const shownId = opensAtLosers ? 'losers' : secondaryId;
  const choose = (set: (id: HomeFilterType) => void) => (id: HomeFilterType) => {
    set(id);
    trackingPlan.searchFilterApplied({ filterBy: id, displayedIn: 'Home' });
    triggerHaptic('selection');
  };
  // A secondary choice outlives a change of the primary filter only where it exists: `losers`
  // stays from `stocks` to `etfs`, but `earning` is not found under `stocks`, which then shows
  // `mostPopular`.
  return {
    primary,
    primaryFilters: offered.map((id) => getPrimaryFilter(t, id)),
    secondary: secondaryFilters.find(({ id }) => id === shownId) ?? secondaryFilters[0],
    secondaryFilters,
    choosePrimary: choose(setPrimaryId),
    chooseSecondary: choose((id) => {
      setSecondaryId(id);
      // Without this a tap on `gainers` would still show the losers. Outside bundles the next
      // render sets it back to undefined.
      setOpensAtLosers(false);
    }),
  };
}
