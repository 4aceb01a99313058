import type { VerificationDocuments } from '@frontend/zweb-internal-handlers';
import { createAction } from '@reduxjs/toolkit';

// The actions of the onboarding slice that a form's components send too.
export const loadKycAndProfileInfo = createAction('ONBOARDING/KYC_FLOW/LOAD_KYC_AND_PROFILE_INFO');
export const dismissedKycFlowBanner = createAction(
  'ONBOARDING/KYC_FLOW/DISMISSED_KYC_FLOW_BANNER',
  (flowId: string) => ({ payload: { flowId } }),
);
export const setDocuments = createAction(
  'ONBOARDING/VERIFICATION/SET_DOCUMENTS',
  (documents: VerificationDocuments) => ({ payload: { documents } }),
);
