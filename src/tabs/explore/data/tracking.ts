/*
 * Reports presses in the explore tab to the tracking plan, one function for assets and one for
 * buttons. Both hand back the plan's promise, so the caller decides whether to wait for it.
 */
import type { AssetTab } from '@frontend/explore-content';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { AssetReference } from '@frontend/trading-utils';

/** `displayedIn` is the title of the section, `elementId` the kind of the card. */
export const trackExploreAssetClick = (
  displayedIn: string,
  displayedInMeta: string | undefined,
  { asset, asset_class: assetClass }: AssetReference,
  elementId: string,
  tab: AssetTab,
): Promise<void> =>
  trackingPlan.exploreAssetClicked({
    displayedIn,
    displayedInMeta,
    asset,
    assetClass,
    elementId,
    tab,
  });

/**
 * Takes no asset, for buttons that stand for none.
 */
export const trackExploreButtonClick = (
  displayedIn: string,
  displayedInMeta: string | undefined,
  elementId: string,
  tab: AssetTab,
): Promise<void> =>
  trackingPlan.exploreButtonClicked({ displayedIn, displayedInMeta, elementId, tab });
