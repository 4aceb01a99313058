import { useSpinGameHistory } from '@frontend/rewards-core';
import { CommonActions, StackActions } from '@react-navigation/native';
import { useRootNavigation } from '../../../../base/navigation';
import { useNavigateToSpinGame } from '../successOffers/spinToWin';
import type { UpSellVariant } from './eligibility';

/** A spin counts only while the game can be opened. */
export function useAvailableSpin(enabled: boolean) {
  const hasGame = useNavigateToSpinGame() !== undefined;
  const { isLoading, isSpinAvailable } = useSpinGameHistory(enabled && hasGame);
  return { isLoading, isSpinAvailable: hasGame && isSpinAvailable };
}

/** Leaves the up-sell and all that was opened from it, for the spin game where there is a spin. */
export function getMoveAfterUpSell(routes: readonly { name: string }[], isSpinAvailable: boolean) {
  const index = routes.findIndex(
    ({ name }) => name === 'ReferralsUpSell' || name === 'RecurringUpSell',
  );
  if (index < 0)
    return isSpinAvailable
      ? StackActions.replace('SpinToWinUpSell')
      : StackActions.popTo('HomeTabs');
  const kept = routes.slice(0, index);
  if (isSpinAvailable)
    return CommonActions.reset({ index, routes: [...kept, { name: 'SpinToWinUpSell' }] });
  // A stack can't be empty.
  return index === 0
    ? CommonActions.reset({ index, routes: [{ name: 'HomeTabs' }] })
    : CommonActions.reset({ index: index - 1, routes: kept });
}

export function useProductsUpSellNavigation({ source }: { source?: UpSellVariant }) {
  const navigation = useRootNavigation();
  const { isSpinAvailable } = useAvailableSpin(source !== undefined);
  return {
    navigateToNextScreen: () =>
      navigation.dispatch(getMoveAfterUpSell(navigation.getState().routes, isSpinAvailable)),
  };
}
