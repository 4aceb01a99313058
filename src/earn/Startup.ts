import { useBtcVaultUpsellStartupTrigger } from './useBtcVaultUpsellStartupTrigger';
import { useRefetchEarnStrategiesOnAppActive } from './useRefetchEarnQueries';

export function Startup() {
  useBtcVaultUpsellStartupTrigger();
  useRefetchEarnStrategiesOnAppActive();
  return null;
}
