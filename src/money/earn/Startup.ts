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
  useEffect(() => {
    dispatch(setIsEarnTabAvailable(isAvailable));
  }, [dispatch, isAvailable]);
}

export function Startup() {
  useTellTabNavigator();
  useAutoEarnTakeoverStartupTrigger();
  useBtcVaultUpsellStartupTrigger();
  useRefetchEarnStrategiesOnAppActive();
  return null;
}
