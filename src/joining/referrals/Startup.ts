/*
 * Renders nothing; it announces referral news while the customer is settled on the home tabs.
 */
import { useIsSettledOnHomeTabs } from '../../base/navigation';
import { useReferralsStatusSheetsEffect } from './useReferralsStatusSheetsEffect';

export function Startup() {
  useReferralsStatusSheetsEffect({ enabled: useIsSettledOnHomeTabs() });
  return null;
}
