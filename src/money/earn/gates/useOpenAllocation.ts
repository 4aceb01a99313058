/*
 * Leads from an asset and its strategies to the screen where the allocation goes on. One hook
 * resolves the target and navigates there at once; the other puts an introduction in front of it
 * when there is exactly one strategy and that is a vault or has a term.
 */
import {
  type EarnStrategy,
  isHybridStrategy,
  isTimedStrategy,
  useHybridConversions,
} from '@frontend/earn-sdk';
import { CommonActions } from '@react-navigation/native';
import { useRootNavigation } from '../../../base/navigation';
import { getHighestRate, useIsAprToApyEnabled } from '../../../markets/earnRates';

import { useFixedRateIntroScreen } from '../deepLinks/useFixedRateIntroScreen';
import { getAllocateTarget } from './allocateTarget';
import { useVaultIntroScreen } from './useVaultIntroScreen';

/** Opens the choice of a strategy, or the amount where there is nothing to choose. */
export function useOpenTarget() {
  const navigation = useRootNavigation();
  return (asset: string, strategies: readonly EarnStrategy[]): void => {
    const target = getAllocateTarget({ asset, strategies });
    // Without a target the call does nothing, and the customer stays where they are.
    if (target) navigation.dispatch(CommonActions.navigate(target.name, target.params));
  };
}

/** The same behind what has to be said first. The strategies are those of the asset that are open. */
export function useOpenAllocation(asset: string, strategies: readonly EarnStrategy[]) {
  const preferApy = useIsAprToApyEnabled();
  const openTarget = useOpenTarget();
  const { openVaultIntroScreen } = useVaultIntroScreen();
  const { openFixedRateIntroScreen } = useFixedRateIntroScreen();
  // Undefined for none and for several, so two vaults lead straight to the target with no
  // introduction.
  const only = strategies.length === 1 ? strategies[0] : undefined;
  const isVault = only !== undefined && isHybridStrategy(only);
  const { hybridConversions } = useHybridConversions({ enabled: isVault });
  const convertAssets = hybridConversions.find((one) => one.asset === asset)?.convertingAssets;
  return (): void => {
    const onConfirm = () => openTarget(asset, strategies);
    const rate = getHighestRate(strategies, preferApy);
    // Vaults are checked first: a strategy that met both conditions would get the vault
    // introduction, not the fixed-rate one.
    if (isVault) {
      openVaultIntroScreen({ asset, apr: rate, convertAssets, entryPoint: 'Asset', onConfirm });
    } else if (only && isTimedStrategy(only)) {
      openFixedRateIntroScreen({ maxApy: rate, onConfirm });
    } else onConfirm();
  };
}
