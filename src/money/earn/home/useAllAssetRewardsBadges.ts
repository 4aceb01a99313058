import type { BadgeProps } from '@frontend/design-system-ui-kit-mobile';
import { useMemo } from 'react';
import {
  useResolvedSubscriptionBenefits,
  useUserSubscription,
} from '../../../customer/membershipStatus';
import { useAssetEarningStatusBadge } from '../../../markets/earnRates';

export interface AssetRewardsBadgeData {
  /** Without it there is no badge. */
  badgeText: string | undefined;
  badgeTone: BadgeProps['tone'];
  /** The membership raises what the asset yields. */
  hasGoldenBorder: boolean;
}

const NO_BADGES: ReadonlyMap<string, AssetRewardsBadgeData> = new Map();

/** The badges of a whole list, made in one pass. */
export function useAllAssetRewardsBadges({
  assetTickers,
  allocatableOnly,
}: {
  assetTickers: readonly string[];
  allocatableOnly?: boolean;
}) {
  const status = useAssetEarningStatusBadge({ allocatableOnly });
  const subscription = useUserSubscription();
  const benefits = useResolvedSubscriptionBenefits({ benefits: subscription.data?.benefits });
  const isLoading = status.isLoading || subscription.isLoading || benefits.isLoading;

  const { getBadgeStatusForAsset } = status;
  const isMember = subscription.data?.status === 'active';
  const boosted = benefits.data?.['earn/boosted_yield'];
  const badgeDataByAsset = useMemo(() => {
    if (isLoading) return NO_BADGES;
    const isBoosted = (ticker: string) =>
      isMember &&
      boosted?.some(({ asset_name }) => asset_name.toUpperCase() === ticker.toUpperCase()) === true;
    return new Map(
      assetTickers.map((ticker): [string, AssetRewardsBadgeData] => [
        ticker,
        {
          badgeText: getBadgeStatusForAsset(ticker).badgeText,
          badgeTone: 'positive',
          hasGoldenBorder: isBoosted(ticker),
        },
      ]),
    );
  }, [assetTickers, isLoading, getBadgeStatusForAsset, boosted, isMember]);

  return {
    isLoading,
    badgeDataByAsset,
    getBadgeData: (ticker: string) => badgeDataByAsset.get(ticker),
  };
}
