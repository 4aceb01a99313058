/*
 * Runs two of the earn hooks for their effects alone, and draws nothing.
 */
import { useBtcVaultUpsellStartupTrigger } from './useBtcVaultUpsellStartupTrigger';
import { useRefetchEarnStrategiesOnAppActive } from './useRefetchEarnStrategiesOnAppActive';

export function Startup() {
  useBtcVaultUpsellStartupTrigger();
  useRefetchEarnStrategiesOnAppActive();
  return null;
}
