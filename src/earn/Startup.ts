import { useBtcVaultUpsellStartupTrigger } from './useBtcVaultUpsellStartupTrigger';

export function Startup() {
  useBtcVaultUpsellStartupTrigger();
  return null;
}
