import type { KycFlow, VerificationDocuments } from '@frontend/zweb-internal-handlers';
import { createAction } from '@reduxjs/toolkit';

export const getKycFlows = createAction('ONBOARDING/KYC_FLOW/GET_KYC_FLOWS');
export const setKycFlows = createAction(
  'ONBOARDING/KYC_FLOW/SET_KYC_FLOWS',
  (kycFlows: KycFlow[]) => ({ payload: { kycFlows } }),
);
export const dismissedKycFlowBanner = createAction(
  'ONBOARDING/KYC_FLOW/DISMISSED_KYC_FLOW_BANNER',
  (flowId: string) => ({ payload: { flowId } }),
);
export const loadKycAndProfileInfo = createAction('ONBOARDING/KYC_FLOW/LOAD_KYC_AND_PROFILE_INFO');

export const getDocuments = createAction('ONBOARDING/VERIFICATION/GET_DOCUMENTS');
export const setDocuments = createAction(
  'ONBOARDING/VERIFICATION/SET_DOCUMENTS',
  (documents: VerificationDocuments) => ({ payload: { documents } }),
);
export const verificationTier2Complete = createAction<{ isExpress: boolean; isStarter: boolean }>(
  'ONBOARDING/VERIFICATION/TIER_2_COMPLETE',
);
