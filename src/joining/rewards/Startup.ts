/*
 * Runs the trigger of the grace period sheet while mounted, and draws nothing.
 */
import { useGracePeriodSheetStartupTrigger } from '../../tabs/home';

export function Startup() {
  useGracePeriodSheetStartupTrigger();
  return null;
}
