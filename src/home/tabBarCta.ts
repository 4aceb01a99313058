import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useHomeFTUEState } from './ftue/useHomeFTUEState';
import { useExperiment286, useFtueHomeScreenVariant } from './homeExperiments';
import { useHasAnyBalanceWithLoading } from './useHasAnyBalance';

interface TabsState {
  routes: readonly { name: string }[];
  index: number;
}

/** Whether the tab bar shows its buy and sell buttons. */
export function useShouldShowTabBarCTAButtons({ routes, index }: TabsState): boolean {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { isVariantA } = useExperiment286();
  const { isEnabled } = useFtueHomeScreenVariant();
  const homeFtueState = useHomeFTUEState({ enabled: isEnabled });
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
