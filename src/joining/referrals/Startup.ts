import { useIsSettledOnHomeTabs } from '../../tabs/home/startup/useIsSettledOnHomeTabs';
import { useReferralsStatusSheetsEffect } from './useReferralsStatusSheetsEffect';

export function Startup() {
  useReferralsStatusSheetsEffect({ enabled: useIsSettledOnHomeTabs() });
  return null;
}
