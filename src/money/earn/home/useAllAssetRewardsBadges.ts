/*
 * Works out the badge of each listed asset from its earning status and the customer's membership,
 * and hands out a lookup by ticker. The three sources are awaited together, so a badge doesn't
 * appear first without its border and then with it.
 */
import type { BadgeProps } from '@frontend/design-system-ui-kit-mobile';
import { useMemo } from 'react';
import {
  useHasActiveVorlanPlusSubscription,
  useResolvedSubscriptionBenefits,
  useUserSubscription,
} from '../../../customer/membershipStatus';
import { useAssetEarningStatusBadge } from '../../../markets/earnRates';

export interface AssetRewardsBadgeData {
  /** Without it there is no badge. */
  badgeText: string | undefined;
  badgeTone: BadgeProps['tone'];
  /** The membership raises the rate that is shown. */
  hasGoldenBorder: boolean;
}

/**
 * One shared empty map keeps the result's identity stable while loading.
 */
const NO_BADGES: ReadonlyMap<string, AssetRewardsBadgeData> = new Map();

/** The badges of a whole list, made in one pass. */
export function useAllAssetRewardsBadges({
  assetTickers,
  ...options
}: {
  /**
   * The map is rebuilt whenever this array is a new one, so callers should keep it stable between
   * renders.
   */
  assetTickers: readonly string[];
} & Parameters<typeof useAssetEarningStatusBadge>[0]) {
  const status = useAssetEarningStatusBadge(options);
  const isMember = useHasActiveVorlanPlusSubscription();
  const subscription = useUserSubscription();
  const benefits = useResolvedSubscriptionBenefits({ benefits: subscription.data?.benefits });
  const isLoading = status.isLoading || subscription.isLoading || benefits.isLoading;

  const { getBadgeStatusForAsset } = status;
  const boosted = benefits.data?.['earn/boosted_yield'];
  const badgeDataByAsset = useMemo(() => {
    if (isLoading) return NO_BADGES;
    // Tickers are compared without regard to case, and missing benefits count as no boost.
    const isBoosted = (ticker: string) =>
      isMember &&
      boosted?.some(({ asset_name }) => asset_name.toUpperCase() === ticker.toUpperCase()) === true;
    return new Map(
      assetTickers.map((ticker): [string, AssetRewardsBadgeData] => {
        const { badgeText, isAutoEarn } = getBadgeStatusForAsset(ticker);
        // It raises what a balance earns by itself, and neither staking nor vaults.
        const hasGoldenBorder = isAutoEarn && isBoosted(ticker);
        return [ticker, { badgeText, badgeTone: 'positive', hasGoldenBorder }];
      }),
    );
  }, [assetTickers, isLoading, getBadgeStatusForAsset, boosted, isMember]);

  return {
    isLoading,
    badgeDataByAsset,
    // Gives undefined for a ticker outside the list, and for every ticker while loading.
    getBadgeData: (ticker: string) => badgeDataByAsset.get(ticker),
  };
}
