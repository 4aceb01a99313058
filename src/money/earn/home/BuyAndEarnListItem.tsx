/*
 * Renders one row for an asset that can be bought, with a tag for its rate, and starts the
 * purchase on a press. The ticker is the only required input: the asset's details and whether it
 * can be bought are looked up here, and the row disappears if either fails.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { normalizeAssetInfoData } from '@frontend/trade-foundation';
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { assetsMapSelector } from '../../../base/appLoading';
import { AssetRewardsAPRBadge } from '../../../markets/earnRates';
import { useAssetUses } from '../../../markets/markets';
import { useBuyCryptoCallback } from '../../../trading/trade';

import { EarnListItem } from './EarnListItem';
import { AssetRewardsAPRBadgeOptimized } from './rewardsTags';
import type { AssetRewardsBadgeData } from './useAllAssetRewardsBadges';

interface BuyAndEarnListItemProps {
  assetName: string;
  badgeData?: AssetRewardsBadgeData;
  isBonded?: boolean;
}

/** An asset to buy, with what it will earn then. */
export const BuyAndEarnListItem = memo(function BuyAndEarnListItem({
  assetName,
  badgeData,
  isBonded = false,
}: BuyAndEarnListItemProps) {
  const info = useSelector(assetsMapSelector)[assetName];
  const { buy } = useBuyCryptoCallback({ asset: assetName });
  const { canBuy } = useAssetUses({ asset: assetName, asset_class: 'currency' });
  // This has to stay below the hooks, which must run on every render. A list may therefore hold
  // more tickers than it shows rows.
  if (!info || !canBuy) return null;
  // Used only where no badgeData is given; with neither that nor isBonded, the row has no tag.
  const ownBadge = isBonded ? <AssetRewardsAPRBadge assetTicker={assetName} /> : undefined;
  return (
    <EarnListItem
      asset={normalizeAssetInfoData(info)}
      onPress={() => {
        buy();
        void trackingPlan.elementClicked({
          displayedIn: 'Bonded Earn View',
          elementId: `Bonded Buy and Earn List Item - ${assetName}`,
          type: 'Card',
        });
      }}
      tag={badgeData ? <AssetRewardsAPRBadgeOptimized badgeData={badgeData} /> : ownBadge}
      type="buy"
    />
  );
});
