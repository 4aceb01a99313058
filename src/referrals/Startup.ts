/*
 * Runs the referral status sheets effect, enabled by useIsSettledOnHomeTabs, and renders nothing.
 */
import { useIsSettledOnHomeTabs } from '../home/startup/useIsSettledOnHomeTabs';
import { useReferralsStatusSheetsEffect } from './useReferralsStatusSheetsEffect';

export function Startup() {
  useReferralsStatusSheetsEffect({ enabled: useIsSettledOnHomeTabs() });
  return null;
}
