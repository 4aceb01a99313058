/*
 * Decides whether the buy and sell buttons stand in the tab bar or within Home. Both exported
 * hooks weigh sign-in, variant A of the experiment and whether there is anything to trade.
 * Signed-in customers in variant A get them in Home, others in the tab bar.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useHasAnyBalanceWithLoading } from '../../markets/balances';
import { useFirstUseHome } from './ftue/useFirstUseHome';
import { useExperiment286 } from './homeExperiments';

interface TabsState {
  routes: readonly { name: string }[];
  index: number;
}

/** Whether the first-use home holds the buttons back: there is nothing to trade with yet. */
function useHasNothingToTrade(): boolean {
  const { isShown } = useFirstUseHome();
  const { hasBalance, isLoading } = useHasAnyBalanceWithLoading();
  // A balance that is still loading counts as none, so the buttons appear late rather than vanish
  // when a 0 arrives.
  return isShown && (isLoading || !hasBalance);
}

/** Whether the tab bar shows its buy and sell buttons. */
export function useShouldShowTabBarCTAButtons({ routes, index }: TabsState): boolean {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { isVariantA } = useExperiment286();
  const hasNothingToTrade = useHasNothingToTrade();
  // Comes after the hooks, so their order holds. The inline hook below returns false for the same
  // customer, who thus never gets both sets.
  if (!isAuthenticated) return true;
  // Having nothing to trade hides the buttons on Home alone: with index 1 on Explore, the same
  // customer sees them. An index outside the routes counts as not Home.
  return !isVariantA && !(routes[index]?.name === 'Home' && hasNothingToTrade);
}

export function useShouldShowExp286HomeInlineCtaButtons(): boolean {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { isVariantA } = useExperiment286();
  const hasNothingToTrade = useHasNothingToTrade();
  return isAuthenticated && isVariantA && !hasNothingToTrade;
}
