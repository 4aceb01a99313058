import type { Ref } from 'react';
import type { FundingMode } from '../constants/fundingMode';

export const TfaPromptHelperContext = {
  Funding: 'Funding',
  TravelRule: 'TravelRule',
} as const;
export type TfaPromptHelperContext =
  (typeof TfaPromptHelperContext)[keyof typeof TfaPromptHelperContext];

export const TfaPromptStatus = {
  NotRequired: 'NotRequired',
  RequiredAndSubmitted: 'RequiredAndSubmitted',
  RequiredButDismissed: 'RequiredButDismissed',
} as const;
export type TfaPromptStatus = (typeof TfaPromptStatus)[keyof typeof TfaPromptStatus];

export interface TfaPromptResult {
  status: TfaPromptStatus;
  otp?: string;
  otp_id?: string;
  /** The session has been stepped up, so the request needs no code. */
  step_up?: boolean;
}

export interface TfaPromptHandle {
  /** Rejects when the account's requirements can't be read. */
  getOtpOrStepUp(): Promise<TfaPromptResult>;
}

export interface TfaPromptByRefProps {
  mode: FundingMode;
  context: TfaPromptHelperContext;
  ref?: Ref<TfaPromptHandle>;
}
