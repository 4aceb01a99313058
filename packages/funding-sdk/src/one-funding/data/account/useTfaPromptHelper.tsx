/*
 * Lets a screen ask for a second factor as one awaited call. The hook makes a component and a
 * function that share a ref: rendering the first fills the ref, and the second calls through it.
 * The screen then reads the outcome with the two pure helpers.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { FundingMode } from '../../../core/constants';
import {
  type TfaPromptHandle,
  TfaPromptHelperContext,
  type TfaPromptResult,
  TfaPromptResultStatus,
} from '../../../core/kit';
import { useFundingSDKState, useOneFundingDepComponents } from '../../context';

export const isUserPromptedTfaButDismissed = ({ status }: TfaPromptResult) =>
  status === TfaPromptResultStatus.RequiredButDismissed;

/** What a machine event carries of the prompt's result: nothing where none was required. */
export const getTfaOfPromptResult = ({ status, otp, otp_id, step_up }: TfaPromptResult) =>
  status === TfaPromptResultStatus.RequiredAndSubmitted
    ? { otp, otpId: otp_id, stepUp: step_up }
    : undefined;

/** The screen renders `TfaPrompt`, and awaits `waitForTfaPrompt` before it sends anything. */
export function useTfaPromptHelper(
  context: TfaPromptHelperContext = TfaPromptHelperContext.Funding,
  leadsOutside = false,
) {
  'use no memo';
  const { TfaPromptByRef } = useOneFundingDepComponents();
  const [mode = FundingMode.Withdraw] = useFundingSDKState('mode');
  const prompt = useRef<TfaPromptHandle>(null);
  const [isWaitingForTfa, setIsWaitingForTfa] = useState(false);

  // Memoized because React takes a new function for a new component type: it would remount the
  // prompt on each render and lose its state.
  const TfaPrompt = useMemo(
    () =>
      Object.assign(() => <TfaPromptByRef ref={prompt} {...{ mode, context, leadsOutside }} />, {
        displayName: '',
      }),
    [TfaPromptByRef, mode, context, leadsOutside],
  );

  const waitForTfaPrompt = useCallback<TfaPromptHandle['getOtpOrStepUp']>(async (problem) => {
    if (!prompt.current) throw new Error('You must render `<TfaPrompt />` in your content');
    setIsWaitingForTfa(true);
    try {
      // The `await` matters: without it `finally` would clear the flag at once, not when the
      // prompt settles. A rejection clears it too.
      return await prompt.current.getOtpOrStepUp(problem);
    } finally {
      setIsWaitingForTfa(false);
    }
  }, []);

  return { TfaPrompt, waitForTfaPrompt, isWaitingForTfa };
}
