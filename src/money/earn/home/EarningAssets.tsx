/*
 * Lists the assets that have something allocated, each with its value, its balance and a badge for
 * its rate. The section filters and sorts what it is given, fetches the badges for all rows in one
 * call and passes each row its finished tag. A press on a row opens the screen of that asset.
 */
import { Container, Layout } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useQuoteAssetFormatter } from '@frontend/formatting-core';
import type { ReactNode } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { useEarnAsset } from '../useEarnAsset';
import { EarnListItem } from './EarnListItem';
import { AssetRewardsAPRBadgeOptimized } from './rewardsTags';
import { SectionHeader } from './SectionHeader';
import { useAllAssetRewardsBadges } from './useAllAssetRewardsBadges';
import type { RewardAllocationInfo } from './useAssetsRewardAllocationInfo';

interface RowProps {
  info: RewardAllocationInfo;
  tag: ReactNode;
}

/**
 * Takes the tag ready made, so that the badges are looked up once for the list and not in each
 * row. The value in the quote currency comes first, the amount of the asset second.
 */
function EarningRow({ info: { asset, amountAllocated }, tag }: RowProps) {
  const navigation = useRootNavigation();
  const formatValue = useQuoteAssetFormatter({ isOwn: true });
  const formatBalance = useAssetFormatter(asset, { isOwn: true });
  return (
    <EarnListItem
      amounts={[formatValue(amountAllocated.converted), formatBalance(amountAllocated.native)]}
      asset={useEarnAsset(asset)}
      onPress={() => navigation.navigate('EarnAssetEarningScreen', { asset })}
      tag={tag}
      type="earning"
    />
  );
}

interface EarningAssetsProps {
  title: string;
  infos: readonly RewardAllocationInfo[];
  /** Tells what the assets earn by themselves, and not the best that they earn. */
  isAutoEarn?: boolean;
  /** Below the assets, or in their place. */
  children?: ReactNode;
}

/** What earns, the most valuable first. */
export function EarningAssets({ title, infos, isAutoEarn = false, children }: EarningAssetsProps) {
  // The filter makes a new array, so the sort, which works in place, leaves the caller's infos
  // alone. Converted values of 5, 20 and 1 come out as 20, 5, 1. As the native amount decides what
  // stays, an asset with a converted value of 0 is still listed, at the end.
  const earning = infos
    .filter(({ amountAllocated }) => amountAllocated.native > 0)
    .sort((one, other) => other.amountAllocated.converted - one.amountAllocated.converted);
  // Called even when nothing earns, with an empty list, because a hook can't stand behind the
  // return below.
  const { getBadgeData } = useAllAssetRewardsBadges({
    assetTickers: earning.map(({ asset }) => asset),
    autoEarnOnly: isAutoEarn,
  });
  if (earning.length === 0) return children && <Layout spacingBottom={7}>{children}</Layout>;
  return (
    <Layout spacingBottom={7}>
      <SectionHeader spacingHorizontal={5} title={title} />
      <Container paddingSize="none" spacingHorizontal={5}>
        <Layout spacingVertical={2}>
          {earning.map((info) => (
            <EarningRow
              key={info.asset}
              info={info}
              tag={<AssetRewardsAPRBadgeOptimized badgeData={getBadgeData(info.asset)} />}
            />
          ))}
        </Layout>
      </Container>
      {children}
    </Layout>
  );
}
