import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useExperiment286, useFtueHomeScreenVariant } from './homeExperiments';
import { useHasAnyBalanceWithLoading } from './useHasAnyBalance';

/** Where a new customer stands; "none" and "loading" show no first-use home screen. */
export type HomeFtueState =
  | 'none'
  | 'loading'
  | 'loss-protection'
  | 'first-deposit-in-progress'
  | 'fund'
  | 'verify'
  | 'pending';

interface TabsState {
  routes: readonly { name: string }[];
  index: number;
}

/** Whether the tab bar shows its buy and sell buttons. */
export function useShouldShowTabBarCTAButtons(
  { routes, index }: TabsState,
  homeFtueState: HomeFtueState,
): boolean {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { isVariantA } = useExperiment286();
  const { isEnabled } = useFtueHomeScreenVariant();
  const { hasBalance, isLoading } = useHasAnyBalanceWithLoading();

  if (!isAuthenticated) return true;
  if (isVariantA) return false;
  const isFtueHomeShown =
    routes[index]?.name === 'Home' &&
    isEnabled &&
    homeFtueState !== 'none' &&
    homeFtueState !== 'loading';
  return !isFtueHomeShown || (hasBalance && !isLoading);
}
