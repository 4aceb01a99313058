import { useIsSettledOnHomeTabs } from '../../base/navigation/useIsSettledOnHomeTabs';
import { useReferralsStatusSheetsEffect } from './useReferralsStatusSheetsEffect';

export function Startup() {
  useReferralsStatusSheetsEffect({ enabled: useIsSettledOnHomeTabs() });
  return null;
}
