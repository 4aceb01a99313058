/*
 * Collects the entries of the remediation banners and hands them to a single `CriticalBanner`.
 * Each entry comes from a hook that ties a test to a component.
 */
import { CriticalBanner } from '@frontend/design-system-ui-kit-mobile';
import { useUKFinPromKycBanner } from '../UKFinProm/banners';
import {
  useAcknowledgeIncidentRemediationBanner,
  useFranceBCMBanner,
  useLatAmIndividualTaxIdRemediationBanner,
  useNDVGetHigherLimitsRemediationBanner,
  useToSRemediationBanner,
  useUSGatherSSNBanner,
  useVintorKycBanner,
  useVintorOffboardWithdrawalBanner,
} from './flowBanners';
import {
  useDefaultRemediationBanner,
  useNLBEBCMRemediationBanner,
  usePernelRemediationBanner,
  useTarselBanner,
} from './varyingBanners';

/** It always shows a banner, so it belongs only where a remediation is known to be due. */
export function KycRemediationBanner() {
  // These are hook calls, so they must run in the same order on each render, none of them behind a
  // condition. The default's test is constantly true, hence its place after the specific ones.
  const banners = [
    useUKFinPromKycBanner(),
    useVintorKycBanner(),
    useTarselBanner(),
    useVintorOffboardWithdrawalBanner(),
    useFranceBCMBanner(),
    useUSGatherSSNBanner(),
    useNLBEBCMRemediationBanner(),
    usePernelRemediationBanner(),
    useToSRemediationBanner(),
    useNDVGetHigherLimitsRemediationBanner(),
    useAcknowledgeIncidentRemediationBanner(),
    useLatAmIndividualTaxIdRemediationBanner(),
    useDefaultRemediationBanner(),
  ];
  return <CriticalBanner banners={banners} />;
}
