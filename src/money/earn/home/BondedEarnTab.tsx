/*
 * Shows what the customer has put to earn other than automatically, between the pending
 * allocations and the ways to earn more. The allocations are summed by asset, and the number of
 * assets in that sum goes on to the last section.
 */
import {
  getEarningAmounts,
  isAutoEarnStrategy,
  useAllEarnStrategiesWithAllocation,
} from '@frontend/earn-sdk';
import { useHybridWallets } from '../hybridWallets/useHybridWallets';
import { EarningAssets } from './EarningAssets';
import { DeferredEarnMoreSection } from './EarnMore';
import { EarnOpportunities } from './EarnOpportunities';
import { PendingAllocationsEntry } from './PendingAllocationsEntry';
import { useTranslation } from './texts';
import { sumByAsset } from './useAssetsRewardAllocationInfo';
import { VaultWalletsLink } from './VaultWalletsLink';

export function BondedEarnTab() {
  const { t } = useTranslation();
  const { strategies, allocationsAlone } = useAllEarnStrategiesWithAllocation({
    onlyAllocated: true,
  });
  const { data: wallets = [] } = useHybridWallets();
  // The bare allocations win whenever they are there, even as an empty list, since ?? falls back
  // only on null or undefined. They are wrapped to the two fields that the sum needs from a
  // strategy.
  const held =
    allocationsAlone
      ?.filter(({ auto_allocate }) => !auto_allocate)
      .map((allocation) => ({ asset: allocation.native_asset, allocation })) ??
    strategies.filter((strategy) => !isAutoEarnStrategy(strategy));
  // Allocations on which nothing earns are dropped before the sum, so they neither appear as rows
  // nor raise totalEarningOn.
  const allocated = sumByAsset(
    held.filter(({ allocation }) => allocation && getEarningAmounts(allocation).native > 0),
    getEarningAmounts,
  );
  return (
    <>
      <PendingAllocationsEntry />
      <EarningAssets infos={[...allocated.values()]} title={t('BONDED_EARN.HOME.EARNING')}>
        {wallets.length > 0 && <VaultWalletsLink />}
      </EarningAssets>
      <EarnOpportunities />
      <DeferredEarnMoreSection totalEarningOn={allocated.size} />
    </>
  );
}
