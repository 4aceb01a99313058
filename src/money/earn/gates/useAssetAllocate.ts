/*
 * Works out whether more of an asset can be put to earn, and what the customer meets first on
 * asking for it. The open strategies, the convertible assets, the tradable balance and the
 * allocations that can still be released feed both the returned flags and the handler. The handler
 * takes one of three ways: the fixed-rate introduction, the vault introduction, or straight to the
 * target that getAllocateTarget names.
 */
import {
  getMaximumDeallocationAmount,
  isHybridStrategy,
  isRestakingStrategy,
  isTimedStrategy,
  useHybridConversions,
  useUnavailableHybridAllocations,
} from '@frontend/earn-sdk';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { CommonActions, StackActions } from '@react-navigation/native';
import { useRootNavigation } from '../../../base/navigation';
import { getHighestRate, useIsAprToApyEnabled } from '../../../markets/earnRates';
import { usePortfolioAssetDetail } from '../../../markets/markets';

import { useFixedRateIntroScreen } from '../deepLinks/useFixedRateIntroScreen';
import { getOpenStrategies, useOfferedStrategies } from '../openStrategies';
import { getAllocateTarget } from './allocateTarget';
import { useVaultIntroScreen } from './useVaultIntroScreen';

/** Puts more of an asset to earn, from a sheet or a screen that this leaves behind. */
export function useAssetAllocate(asset: string) {
  const navigation = useRootNavigation();
  const preferApy = useIsAprToApyEnabled();
  const { openVaultIntroScreen } = useVaultIntroScreen();
  const { openFixedRateIntroScreen } = useFixedRateIntroScreen();
  const { strategies, isLoading } = useOfferedStrategies();
  const open = getOpenStrategies(asset, strategies);
  const vaults = open.filter(isHybridStrategy);
  // Conversions matter to vaults alone, so they are not asked for while no vault is open.
  const { hybridConversions } = useHybridConversions({ enabled: vaults.length > 0 });
  const convertAssets = hybridConversions.find((one) => one.asset === asset)?.convertingAssets;
  const { unavailableAllocations } = useUnavailableHybridAllocations({ asset });
  // What has been asked back is still there until it is free.
  const releasable = unavailableAllocations.find((one) => getMaximumDeallocationAmount(one) > 0);
  // Set only while nothing is open. With one open strategy and one releasable allocation it stays
  // undefined, and the handler allocates.
  const closedAllocation = open.length === 0 ? releasable : undefined;

  const available = usePortfolioAssetDetail({ asset, assetClass: 'currency' }).data?.avail_trade;
  // A balance that is missing or not loaded yet counts as 0, hence as not held.
  const isHeld = Number(available ?? 0) > 0;
  // What is staked can be staked again with nothing left in the balance.
  const canAllocate =
    open.length > 0 && (isHeld || open.some(isRestakingStrategy) || Boolean(convertAssets?.length));

  function handleAssetAllocate(): void {
    const target = getAllocateTarget({ asset, strategies: open, closedAllocation });
    // A closed allocation has to pass by itself: it implies that nothing is open, which makes
    // canAllocate false.
    if (!target || !(canAllocate || closedAllocation)) return;
    void trackingPlan.elementClicked({
      elementId: `Asset Allocate - ${asset}`,
      displayedIn: 'Asset',
      type: 'Button',
    });
    const { name, params } = target;
    const [only, ...others] = open;
    // Only a single open strategy with a term gets this introduction. With two open, there is
    // still a choice to make, and the customer goes to the target first.
    if (!closedAllocation && only && others.length === 0 && isTimedStrategy(only)) {
      openFixedRateIntroScreen({
        maxApy: getHighestRate(open, preferApy),
        onConfirm: () => navigation.dispatch(CommonActions.navigate(name, params)),
        shouldReplace: true,
      });
      return;
    }
    // Past this point exactly one strategy is open, and it is a vault. Two open vaults leave here,
    // without the introduction.
    if (closedAllocation || open.length > 1 || vaults.length === 0) {
      navigation.dispatch(StackActions.replace(name, params));
      return;
    }
    openVaultIntroScreen({
      asset,
      apr: getHighestRate(vaults, preferApy),
      convertAssets,
      entryPoint: 'Asset',
      // Runs once the introduction is confirmed, or at once if it was dismissed on this device
      // before.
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
