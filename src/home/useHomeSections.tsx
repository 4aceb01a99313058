import { DiscoverCardsSection } from '../discoverCards/DiscoverCardsSection';
import { ProductEntryPoints } from '../discoverCards/entryPoints/ProductEntryPoints';
import { GlintSection } from '../glint/GlintSection';
import { usePortfolioHoldings, useRefreshPortfolioData } from '../portfolio';
import { useExploreSection } from './explore/useExploreSection';
import { FirstSteps } from './ftue/FirstSteps';
import { InlineActions } from './InlineActions';
import { block } from './list/block';
import type { HomeListSection } from './list/HomeListSection';
import { EEARegulatoryNotification } from './notices/EEARegulatoryNotification';
import { HomeCriticalBanner } from './notices/HomeCriticalBanner';
import { HomeGlobalNotifications } from './notices/HomeGlobalNotifications';
import { TotalValue } from './TotalValue';

function useRefreshBalances() {
  const { onRefresh } = useRefreshPortfolioData();
  const { refetch } = usePortfolioHoldings();
  return () => {
    onRefresh();
    // Joins the request that the refresh has started.
    return refetch({ cancelRefetch: false });
  };
}

/** What a customer's home holds, from the top. */
export function useHomeSections(): HomeListSection[] {
  const onRefresh = useRefreshBalances();
  const explore = useExploreSection();
  return [
    block('notices', <HomeGlobalNotifications spacingBottom={5} spacingHorizontal={5} />),
    block('total', <TotalValue />, { isEssential: true, onRefresh }),
    block('banner', <HomeCriticalBanner />),
    block('actions', <InlineActions />),
    block('regulatory', <EEARegulatoryNotification />),
    block('firstSteps', <FirstSteps />),
    block('discover', <DiscoverCardsSection />),
    block('glint', <GlintSection />),
    explore,
    block('products', <ProductEntryPoints />),
  ];
}
