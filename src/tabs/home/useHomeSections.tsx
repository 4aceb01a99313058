/*
 * Puts together the list of the home tab, from the top down. The blocks that need nothing from a
 * hook are made when the module loads and keep their identity from render to render; the total and
 * the explore section come from hooks. The order of the array that is returned is the order of the
 * list. Pulling to refresh reaches the portfolio through the total's `onRefresh`.
 */
import { getPortfolioDetailCacheKeys } from '@frontend/portfolio-sdk';
import { operationKeyPrefix } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { ProductEntryPoints } from '../discoverCards';
import { GlintSection } from '../glint';
import { useRefreshPortfolioData } from '../portfolio';

import { useExploreSection } from './explore/useExploreSection';
import { FirstSteps, OtherOffers } from './ftue/FirstSteps';
import { InlineActions } from './InlineActions';
import { block } from './list/block';
import type { HomeListSection } from './list/HomeListSection';
import { EEARegulatoryNotification } from './notices/EEARegulatoryNotification';
import { HomeCriticalBanner } from './notices/HomeCriticalBanner';
import { HomeGlobalNotifications } from './notices/HomeGlobalNotifications';
import { TotalValue } from './TotalValue';
import { UnlessRestricted } from './UnlessRestricted';

// Made once, so that a change in the markets draws none of them again.
const NOTICES = block(
  'notices',
  <HomeGlobalNotifications spacingBottom={5} spacingHorizontal={5} />,
);
/**
 * Apart from BELOW_TOTAL, since `useTotalSection` copies it to add `onRefresh`. The copy is new at
 * each render, but the element in it stays the same one.
 */
const TOTAL = block('total', <TotalValue />, { isEssential: true });
const BELOW_TOTAL = [
  block('banner', <HomeCriticalBanner />),
  block('actions', <InlineActions />),
  block('regulatory', <EEARegulatoryNotification />),
  block(
    'firstSteps',
    <UnlessRestricted>
      <FirstSteps />
    </UnlessRestricted>,
  ),
  block(
    'discover',
    <UnlessRestricted>
      <OtherOffers />
    </UnlessRestricted>,
  ),
  block(
    'glint',
    <UnlessRestricted>
      <GlintSection />
    </UnlessRestricted>,
  ),
];
/**
 * Not part of BELOW_TOTAL, as the explore section goes between them.
 */
const PRODUCTS = block('products', <ProductEntryPoints />);

/**
 * Matches each query whose key starts with this prefix. With `active`, holdings that no mounted
 * component follows aren't fetched.
 */
const HOLDINGS = {
  queryKey: operationKeyPrefix(getPortfolioDetailCacheKeys()),
  type: 'active',
} as const;

/** Follows no query: the list would be laid out anew with each of its answers. */
function useTotalSection(): HomeListSection {
  const queryClient = useQueryClient();
  const { onRefresh: refreshPortfolio } = useRefreshPortfolioData();
  return {
    ...TOTAL,
    onRefresh() {
      // Has to come first: the refetch below can only join a request that is already under way.
      // Its own result isn't waited for, so the promise returned here settles with the holdings.
      refreshPortfolio();
      // Joins the request that the refresh has started.
      return queryClient.refetchQueries(HOLDINGS, { cancelRefetch: false });
    },
  };
}

/** What a customer's home holds, from the top. */
export function useHomeSections(): HomeListSection[] {
  const total = useTotalSection();
  const explore = useExploreSection();
  return [NOTICES, total, ...BELOW_TOTAL, explore, PRODUCTS];
}
