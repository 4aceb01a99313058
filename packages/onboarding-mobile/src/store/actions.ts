/*
 * Defines the actions through which onboarding screens, effects and reducers talk to each other.
 * Most come in pairs: a request such as getKycFlows or getDocuments is picked up by an effect,
 * whose answer arrives as the matching set action. Some are re-exported from the shared KYC
 * package, so importers here need only one source.
 */
import type { KycFlow, Tier } from '@frontend/zweb-internal-handlers';
import { createAction } from '@reduxjs/toolkit';

export { dismissedKycFlowBanner, loadKycAndProfileInfo, setDocuments } from '@frontend/kyc-flows';

export const getKycFlows = createAction('ONBOARDING/KYC_FLOW/GET_KYC_FLOWS');
/**
 * The prepare function wraps the list, so a reducer finds it at payload.kycFlows and not at
 * payload itself.
 */
export const setKycFlows = createAction(
  'ONBOARDING/KYC_FLOW/SET_KYC_FLOWS',
  (kycFlows: KycFlow[]) => ({ payload: { kycFlows } }),
);
export const resetKycFlows = createAction('ONBOARDING/KYC_FLOW/RESET_KYC_FLOWS');
/**
 * Announces only that the countdown ended. The effect that hears it reloads the profile until the
 * cool-off tag has gone.
 */
export const coolOffPeriodEnded = createAction('ONBOARDING/KYC_FLOW/COOL_OFF_PERIOD_ENDED');

export const loadTierTable = createAction('ONBOARDING/TIER_TABLE/LOAD_CONFIG');
export const setTierTable = createAction('ONBOARDING/TIER_TABLE/SET_CONFIG', (config: Tier[]) => ({
  payload: { config },
}));
export const setTierTableLoadError = createAction(
  'ONBOARDING/TIER_TABLE/SET_LOAD_ERROR',
  (loadError: boolean) => ({ payload: { loadError } }),
);
export const clearTierTable = createAction('ONBOARDING/TIER_TABLE/CLEAR');

/**
 * Fifteen seconds, in milliseconds.
 */
export const TIER_3_POLL_MS = 15_000;

export const getDocuments = createAction('ONBOARDING/VERIFICATION/GET_DOCUMENTS');
/**
 * Sent when a known profile rises from below tier 2, not when a profile is first read.
 */
export const verificationTier2Complete = createAction<{ isExpress: boolean; isStarter: boolean }>(
  'ONBOARDING/VERIFICATION/TIER_2_COMPLETE',
);
/**
 * The delay is the wait before the check: no argument gives 15 seconds, 0 asks for no wait.
 */
export const checkTier3VerificationStatus = createAction(
  'ONBOARDING/VERIFICATION/CHECK_TIER_3_STATUS',
  (delay: number = TIER_3_POLL_MS) => ({ payload: { delay } }),
);
export const tier3VerificationSuccessful = createAction(
  'ONBOARDING/VERIFICATION/TIER_3_SUCCESSFUL',
);
export const verificationTier3Failed = createAction('ONBOARDING/VERIFICATION/TIER_3_FAILED');
