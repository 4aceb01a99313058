import type { Ref } from 'react';
import type { FundingMode } from '../constants/fundingMode';

export const TfaPromptHelperContext = {
  Funding: 'Funding',
  WithdrawalAddress: 'WithdrawalAddress',
  TravelRule: 'TravelRule',
} as const;
export type TfaPromptHelperContext =
  (typeof TfaPromptHelperContext)[keyof typeof TfaPromptHelperContext];

export const TfaPromptResultStatus = {
  NotRequired: 'NotRequired',
  RequiredAndSubmitted: 'RequiredAndSubmitted',
  RequiredButDismissed: 'RequiredButDismissed',
} as const;
export type TfaPromptResultStatus =
  (typeof TfaPromptResultStatus)[keyof typeof TfaPromptResultStatus];

export interface TfaPromptResult {
  status: TfaPromptResultStatus;
  otp?: string;
  otp_id?: string;
  /** A token that is good for one request. */
  step_up?: string;
}

export interface TfaPromptHandle {
  /** Rejects when the requirements can't be read. `problem` tells why the last code was refused. */
  getOtpOrStepUp(problem?: 'wrongCode' | 'expiredCode' | 'usedCode'): Promise<TfaPromptResult>;
}

export interface TfaPromptByRefProps {
  mode: FundingMode;
  context: TfaPromptHelperContext;
  /** Whether a page outside the app follows, whose window a browser opens only in the press. */
  leadsOutside?: boolean;
  ref?: Ref<TfaPromptHandle>;
}
