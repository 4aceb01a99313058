import { useGracePeriodSheetStartupTrigger } from '../../tabs/home/startup/useGracePeriodSheetStartupTrigger';

export function Startup() {
  useGracePeriodSheetStartupTrigger();
  return null;
}
