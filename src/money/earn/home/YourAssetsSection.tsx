/*
 * Lists the assets that can be allocated, with a switch at the end that shows or hides the small
 * ones. The assets come from the caller; the section splits them by value, looks up the badges
 * once and hands each row its own. Whether small balances are hidden is a stored preference and
 * not state of this component.
 */
import { Layout, StateMessage, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useQuoteAssetFormatter } from '@frontend/formatting-core';
import { useShowSmallBalances } from '../../../base/preferences';
import { PriceListItemSkeleton } from '../../../markets/markets';

import { useOpenAllocation } from '../gates/useOpenAllocation';
import type { AllocatableAsset } from './allocatableAssets';
import { EarnListItem } from './EarnListItem';
import { AssetRewardsAPRBadgeOptimized } from './rewardsTags';
import { useTranslation } from './texts';
import { type AssetRewardsBadgeData, useAllAssetRewardsBadges } from './useAllAssetRewardsBadges';

/** In the display currency. */
const SMALL_BALANCE = 1;

interface RowProps {
  item: AllocatableAsset;
  badgeData: AssetRewardsBadgeData | undefined;
}

/**
 * A row of its own because opening the allocation and formatting the balance both need hooks for
 * one particular asset.
 */
function AllocatableRow({ item, badgeData }: RowProps) {
  const openAllocation = useOpenAllocation(item.asset, item.strategies);
  const formatValue = useQuoteAssetFormatter({ isOwn: true });
  const formatBalance = useAssetFormatter(item.asset, { isOwn: true });
  return (
    <EarnListItem
      amounts={[formatValue(item.quoteAvailableBalance), formatBalance(item.availableBalance)]}
      asset={{ asset: item.asset, asset_class: 'currency' }}
      onPress={openAllocation}
      tag={<AssetRewardsAPRBadgeOptimized badgeData={badgeData} />}
      type="allocate"
    />
  );
}

/** What the customer holds and could put to earn. */
export function YourAssetsSection({
  assets,
  isLoading,
}: {
  assets: readonly AllocatableAsset[];
  isLoading: boolean;
}) {
  const { t } = useTranslation();
  const { hasHiddenSmallBalances, toggleSmallBalancesVisibility } = useShowSmallBalances();
  // Strictly below the limit: 0.99 is small, 1 is not. Worked out even while small balances are
  // shown, because the switch appears only if there are any.
  const small = assets.filter((item) => item.quoteAvailableBalance < SMALL_BALANCE);
  // Keeps the caller's order: with small ones hidden, 50, 0.4 and 1 become 50 and 1.
  const shown = hasHiddenSmallBalances ? assets.filter((item) => !small.includes(item)) : assets;
  // Asks for all assets and not just those shown, so the list of tickers stays the same when the
  // switch is pressed.
  const { getBadgeData } = useAllAssetRewardsBadges({
    assetTickers: assets.map(({ asset }) => asset),
    allocatableOnly: true,
  });
  const limit = useAssetFormatter()(SMALL_BALANCE);

  // Tested before the empty list, or customers would read that they have nothing to allocate while
  // their assets are still loading.
  if (isLoading) return <PriceListItemSkeleton spacingHorizontal={5} />;
  // Looks at all assets, not at those shown. If each of them is small and hidden, the list is
  // empty but the switch remains, and with it the way to bring them back.
  if (assets.length === 0)
    return <StateMessage body={t('CONSOLIDATED_EARN.TABLE.NOTHING_TO_ALLOCATE')} />;
  return (
    <Layout spacingVertical={2}>
      {shown.map((item) => (
        <AllocatableRow key={item.asset} badgeData={getBadgeData(item.asset)} item={item} />
      ))}
      {small.length > 0 && (
        <Touchable
          onPress={toggleSmallBalancesVisibility}
          spacingHorizontal={5}
          spacingVertical={3}
        >
          <Text tone="brand" type="label3">
            {t(
              `CONSOLIDATED_EARN.TABLE.SMALL_BALANCES.${hasHiddenSmallBalances ? 'SHOW' : 'HIDE'}`,
              {
                amount: limit,
              },
            )}
          </Text>
        </Touchable>
      )}
    </Layout>
  );
}
