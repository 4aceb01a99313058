/*
 * Translates what the share feature knows into events of the tracking plan: the app's sheet shown,
 * then the system's sheet shown, and dismissed or used. The components pass their own field names,
 * and the renaming to the plan's happens here alone.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';

const SHEET = 'ShareAssetSheet';

interface SharedCard {
  asset: string;
  value: string;
  shareType: string;
}

/**
 * Content that is left out is sent as an empty string; type and source go through unchanged.
 */
export const trackShareSheetDisplayed = ({
  shareContent = '',
  ...shared
}: {
  shareContent?: string;
  shareType: string;
  shareSource: string;
}) => trackingPlan.shareablesDisplayed({ shareContent, ...shared });

export const trackNativeShareSheetDisplayed = ({ asset, value, shareType }: SharedCard) =>
  trackingPlan.shareSheetDisplayed({
    action: 'share',
    displayedIn: SHEET,
    cardAsset: asset,
    cardValue: value,
    shareType,
  });

export const trackNativeShareSheetDismissed = (type: string) =>
  trackingPlan.shareSheetDismissed({ type });

export const trackNativeShareSheetSuccess = ({
  asset,
  value,
  shareType,
  activityType,
}: SharedCard & { activityType?: string }) =>
  trackingPlan.shareSheetSuccess({
    displayedIn: SHEET,
    cardAsset: asset,
    cardValue: value,
    activityType,
    shareType,
  });
