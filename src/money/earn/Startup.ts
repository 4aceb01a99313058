/*
 * Runs the start-up work of the earn feature in a component that draws nothing, since hooks need a
 * component to live in. It has to stay mounted for the tab's availability to keep reaching the
 * store.
 */
import { useExperiment } from '@frontend/statsig';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useAutoEarnTakeoverStartupTrigger } from './autoEarn/useAutoEarnTakeoverStartupTrigger';
import { setIsEarnTabAvailable } from './earnSlice';
import { useIsEarnBottomTabAvailable } from './gates/useIsEarnBottomTabAvailable';
import { useBtcVaultUpsellStartupTrigger } from './useBtcVaultUpsellStartupTrigger';
import { useRefetchEarnStrategiesOnAppActive } from './useRefetchEarnStrategiesOnAppActive';

function useTellTabNavigator(): void {
  const dispatch = useDispatch();
  const isAvailable = useIsEarnBottomTabAvailable();
  // Only the loading state is wanted here, so this read must not start the experiment.
  const { isLoading } = useExperiment('consumer_mobile_earn_l1_tab_v1', {
    autoStartExperiment: false,
  });
  // Until then, what was known last stands: a tab that comes or goes moves its neighbours.
  useEffect(() => {
    // Runs again when loading ends or the availability changes.
    if (!isLoading) dispatch(setIsEarnTabAvailable(isAvailable));
  }, [dispatch, isAvailable, isLoading]);
}

export function Startup() {
  useTellTabNavigator();
  useAutoEarnTakeoverStartupTrigger();
  useBtcVaultUpsellStartupTrigger();
  useRefetchEarnStrategiesOnAppActive();
  return null;
}
