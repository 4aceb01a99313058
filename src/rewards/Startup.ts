/*
 * Runs the trigger for the grace period sheet and renders nothing.
 */
import { useGracePeriodSheetStartupTrigger } from '../home/startup/useGracePeriodSheetStartupTrigger';

export function Startup() {
  useGracePeriodSheetStartupTrigger();
  return null;
}
