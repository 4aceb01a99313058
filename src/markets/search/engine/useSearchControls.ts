import type { AssetTab } from '@frontend/explore-content';
import { useIsUnifiedEquitiesHoldexEnabled } from '@frontend/trade-foundation';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useAccountData } from '../../../base/appLoading';
import { isGBAccountOrDeviceSelector, useRegulatoryBanners } from '../../../components/NavBar';
import {
  isAwaitingOffer,
  useIsBundlesEnabled,
  useIsEquitiesEnabled,
  useIsForexEnabled,
  useTokenizedAssetsConfig,
} from '../../markets';

import { EMPTY_HIDE_TABS } from './assetsByType';
import { getSearchTabs } from './tabs';

const TABS_HEIGHT = 48;

/** Set while the profile, which decides whether stocks are offered, can't be loaded. */
export function useStockOfferRetry(): (() => void) | undefined {
  const profile = useAccountData('profile');
  const isMissing = isAwaitingOffer(useIsEquitiesEnabled()) && profile.isError;
  return isMissing ? () => void profile.refetch() : undefined;
}

export function useShowSearchTabs(hiddenTabs: readonly AssetTab[]) {
  const isShown = (tab: AssetTab) => !hiddenTabs.includes(tab);
  const equities = useIsEquitiesEnabled();
  const mayBeOffered = useStockOfferRetry() !== undefined;
  const showEquitiesTab = (equities.enabled || mayBeOffered) && isShown('stock');
  // Shown as one asset, a tokenized stock stands among the stocks.
  const isAmongStocks = useIsUnifiedEquitiesHoldexEnabled() && showEquitiesTab;
  // They come from the list of what a customer may trade, which a visitor does not get.
  const { canTrade, canOnboard } = useTokenizedAssetsConfig();
  return {
    showEquitiesTab,
    showEtfsTab: equities.canSeeETFs && isShown('etf'),
    showTokenizedEquitiesTab:
      (canTrade || canOnboard) && isShown('tokenized_assets') && !isAmongStocks,
    showBundlesTab: useIsBundlesEnabled() && isShown('bundle'),
    showForexTab: useIsForexEnabled().enabled && isShown('forex'),
  };
}

export function useSearchTabs(hiddenTabs = EMPTY_HIDE_TABS) {
  const tabs = getSearchTabs(hiddenTabs, useShowSearchTabs(hiddenTabs));
  const { gbRegulatoryBannerHeight } = useRegulatoryBanners();
  const isInGB = useSelector(isGBAccountOrDeviceSelector);
  return {
    tabs,
    tabsHeight: tabs.length > 1 ? TABS_HEIGHT : 0,
    regulatoryBannerHeight: isInGB ? gbRegulatoryBannerHeight.current : 0,
  };
}

export interface SearchControls {
  searchTerm: string;
  onSearchTermChange: (term: string) => void;
  tabs: readonly AssetTab[];
  activeTab: AssetTab;
  onTabChange: (tab: AssetTab) => void;
}

/** A tab that is not on offer, or not yet, gives way to the first. */
export function useSearchControls(
  tabs: readonly AssetTab[] = EMPTY_HIDE_TABS,
  initialTab: AssetTab = 'all',
): SearchControls {
  const [typed, onSearchTermChange] = useState('');
  const [chosenTab, onTabChange] = useState(initialTab);
  const activeTab = tabs.includes(chosenTab) ? chosenTab : (tabs[0] ?? 'all');
  // A keyboard ends the words that it proposes with a space, which no code has.
  return { searchTerm: typed.trim(), onSearchTermChange, tabs, activeTab, onTabChange };
}
