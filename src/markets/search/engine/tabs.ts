import type { AssetTab } from '@frontend/explore-content';

export interface ShownTabs {
  showEquitiesTab: boolean;
  /** False where funds are withheld, as in the European Economic Area. */
  showEtfsTab: boolean;
  showTokenizedEquitiesTab: boolean;
  showBundlesTab: boolean;
  showForexTab: boolean;
}

export function getSearchTabs(hiddenTabs: readonly AssetTab[], shown: ShownTabs): AssetTab[] {
  const offers: [AssetTab, boolean][] = [
    ['all', true],
    ['crypto', !hiddenTabs.includes('crypto')],
    ['stock', shown.showEquitiesTab],
    ['etf', shown.showEquitiesTab && shown.showEtfsTab],
    ['tokenized_assets', shown.showTokenizedEquitiesTab],
    ['bundle', shown.showBundlesTab],
    ['forex', shown.showForexTab],
  ];
  const tabs = offers.flatMap(([tab, isOffered]) => (isOffered ? [tab] : []));
  // "All" beside one other tab would list the same.
  return tabs.length === 2 ? tabs.slice(1) : tabs;
}
