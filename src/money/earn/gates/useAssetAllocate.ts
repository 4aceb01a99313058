import {
  isHybridStrategy,
  useAllEarnStrategiesWithAllocation,
  useHybridConversions,
  useUnavailableHybridAllocations,
} from '@frontend/earn-sdk';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { CommonActions, StackActions } from '@react-navigation/native';
import { useRootNavigation } from '../../../base/navigation';
import {
  getHighestRate,
  isBtcVault,
  useIsAprToApyEnabled,
  useIsBtcVaultEnabled,
} from '../../../markets/earnRates';
import { usePortfolioAssetDetail } from '../../../markets/markets';

import { getAllocateTarget } from './allocateTarget';
import { useVaultIntroScreen } from './useVaultIntroScreen';

/** Puts more of an asset to earn, from a sheet or a screen that this leaves behind. */
export function useAssetAllocate(asset: string) {
  const navigation = useRootNavigation();
  const preferApy = useIsAprToApyEnabled();
  const isBtcVaultEnabled = useIsBtcVaultEnabled();
  const { openVaultIntroScreen } = useVaultIntroScreen();
  const { strategies, isLoading } = useAllEarnStrategiesWithAllocation();
  const open = strategies.filter(
    (strategy) =>
      strategy.asset === asset &&
      strategy.can_allocate &&
      strategy.lock_type.type !== 'flex' &&
      (isBtcVaultEnabled || !isBtcVault(strategy)),
  );
  const vaults = open.filter(isHybridStrategy);
  const { hybridConversions } = useHybridConversions({ enabled: vaults.length > 0 });
  const convertAssets = hybridConversions.find((one) => one.asset === asset)?.convertingAssets;
  const { unavailableAllocations } = useUnavailableHybridAllocations({ asset });
  const closedAllocation = open.length === 0 ? unavailableAllocations[0] : undefined;

  const available = usePortfolioAssetDetail({ asset, assetClass: 'currency' }).data?.avail_trade;
  const isHeld = Number(available ?? 0) > 0;
  const canAllocate = open.length > 0 && (isHeld || Boolean(convertAssets?.length));

  function handleAssetAllocate(): void {
    const target = getAllocateTarget({ asset, strategies: open, closedAllocation });
    if (!target || !(canAllocate || closedAllocation)) return;
    void trackingPlan.elementClicked({
      elementId: `Asset Allocate - ${asset}`,
      displayedIn: 'Asset',
      type: 'Button',
    });
    const { name, params } = target;
    if (closedAllocation || open.length > 1 || vaults.length === 0) {
      navigation.dispatch(StackActions.replace(name, params));
      return;
    }
    openVaultIntroScreen({
      asset,
      apr: getHighestRate(vaults, preferApy),
      convertAssets,
      entryPoint: 'Asset',
      onConfirm: () => navigation.dispatch(CommonActions.navigate(name, params)),
      shouldReplace: true,
    });
  }

  return {
    handleAssetAllocate,
    canAllocate,
    isClosed: closedAllocation !== undefined,
    openStrategies: open,
    isLoading,
  };
}
