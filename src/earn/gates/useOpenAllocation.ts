/*
 * Takes the customer from an asset to the place where money is put to earn. The plain opener asks
 * getAllocateTarget for a route and dispatches it. The guarded one wraps that same step in a
 * callback and, when exactly one strategy is given, hands it to the intro or disclaimer that fits,
 * so navigation waits for the confirmation. With none or several strategies it navigates at once.
 */
import { type EarnStrategy, isBondedStrategy, isHybridStrategy } from '@frontend/earn-sdk';
import { CommonActions } from '@react-navigation/native';
import { useRootNavigation } from '../../navigation';
import { useFixedRateIntroScreen } from '../deepLinks/useFixedRateIntroScreen';
import { getHighestRate } from '../rates/strategyRange';
import { useIsAprToApyEnabled } from '../useIsAprToApyEnabled';
import { getAllocateTarget } from './allocateTarget';
import { useOpenCADisclaimer } from './useOpenCADisclaimer';
import { useVaultIntroScreen } from './useVaultIntroScreen';

/** Opens the choice of a strategy, or the amount where there is nothing to choose. */
export function useOpenTarget() {
  const navigation = useRootNavigation();
  return (asset: string, strategies: readonly EarnStrategy[]): void => {
    const target = getAllocateTarget({ asset, strategies });
    // Without a target the call ends here and the customer stays where they are.
    if (target) navigation.dispatch(CommonActions.navigate(target.name, target.params));
  };
}

/** The same behind what has to be said first. The strategies are those of the asset that are open. */
export function useOpenAllocation() {
  const preferApy = useIsAprToApyEnabled();
  const openTarget = useOpenTarget();
  const { openVaultIntroScreen } = useVaultIntroScreen();
  const { openFixedRateIntroScreen } = useFixedRateIntroScreen();
  const openCADisclaimer = useOpenCADisclaimer();
  return (asset: string, strategies: readonly EarnStrategy[]) => {
    const [only, ...others] = strategies;
    const onConfirm = () => openTarget(asset, strategies);
    // An empty list leaves `only` undefined, and two strategies leave one in `others`; both skip
    // the intros, which speak about one particular strategy.
    if (!only || others.length > 0) return onConfirm();
    const rate = getHighestRate([only], preferApy);
    if (isHybridStrategy(only))
      return openVaultIntroScreen({ asset, apr: rate, entryPoint: 'Asset', onConfirm });
    if (only.lock_type.type === 'timed')
      return openFixedRateIntroScreen({ maxApy: rate, onConfirm });
    // A falsy answer from openCADisclaimer means that it has not taken over onConfirm, so it has
    // to be called here. Strategies that aren't bonded don't get as far as asking.
    if (!isBondedStrategy(only) || !openCADisclaimer(onConfirm)) onConfirm();
  };
}
