import {
  type TfaPromptByRefProps,
  type TfaPromptHandle,
  TfaPromptHelperContext,
  type TfaPromptResult,
  TfaPromptResultStatus,
} from '@frontend/funding-sdk';
import { closePageWindow, openPageWindow } from '@frontend/linking';
import { useImperativeHandle } from 'react';
import { useFundingTfaRequirements } from '../hooks/useFundingTfaRequirements';

type Problem = Parameters<TfaPromptHandle['getOtpOrStepUp']>[0];

type Answer =
  { status: 'notRequired' | 'dismissed' } | { status: 'submitted'; otp: string; otp_id: string };

/** The app's own prompts, which settle once their screen has gone. */
interface Prompts {
  askForSlotCode(slot: 'funds', problem?: Problem): Promise<Answer>;
  askForAddressProof(problem?: Problem): Promise<Answer>;
  askForStepUp(scope: string): Promise<string | undefined>;
}

const { NotRequired, RequiredAndSubmitted, RequiredButDismissed } = TfaPromptResultStatus;

export const getTfaPromptByRef = ({ askForSlotCode, askForStepUp, askForAddressProof }: Prompts) =>
  // biome-ignore lint/correctness/noComponentHookFactories: bound once, as the app loads its kit
  function TfaPromptByRef({ mode, context, leadsOutside, ref }: TfaPromptByRefProps) {
    'use no memo';
    const { readRequirements, tfaMethod } = useFundingTfaRequirements(mode, context);

    async function getOtpOrStepUp(problem?: Problem): Promise<TfaPromptResult> {
      if (context === TfaPromptHelperContext.WithdrawalAddress) {
        const token = await askForStepUp('withdrawal-address');
        return token
          ? { status: RequiredAndSubmitted, step_up: token }
          : { status: RequiredButDismissed };
      }
      if (context === TfaPromptHelperContext.Funding) {
        // Too late after this reading. Where a code is known to be due, its last key is the press.
        if (leadsOutside && !tfaMethod) openPageWindow();
        if (!(await readRequirements()).tfaMethod) return { status: NotRequired };
        // The customer is needed here first.
        closePageWindow();
      }
      const answer = await (context === TfaPromptHelperContext.TravelRule
        ? askForAddressProof(problem)
        : askForSlotCode('funds', problem));
      if (answer.status === 'submitted') {
        if (leadsOutside) openPageWindow();
        return { ...answer, status: RequiredAndSubmitted };
      }
      return { status: answer.status === 'dismissed' ? RequiredButDismissed : NotRequired };
    }

    useImperativeHandle(ref, () => ({ getOtpOrStepUp }));
    return null;
  };
