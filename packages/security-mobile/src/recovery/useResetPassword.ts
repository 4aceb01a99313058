/*
 * Sends a new password for the reset held in the sign-in reset context and turns each failure into
 * a `ResetProblem` to show. `submit` runs under a mutex, whose state is also given out as
 * `isSubmitting`. It clears the last problem, sends, and then either calls one of the two
 * callbacks or sets a new problem. The context must hold a reset before `submit` is called.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { getApiErrorCode, parseApiError } from '@frontend/monorepo-api-legacy';
import { sendOnce, UnknownOutcomeError } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { requestOptions } from '../initiator';
import { resetPassword } from '../operations';
import { isTooManyRequests } from '../sign-in/readSignInFailure';
import { trackingPlan } from '../trackingPlan';
import { useSignInReset } from './SignInResetContext';

export type ResetProblem =
  'LOCKED' | 'WEAK' | 'SAME_AS_OLD' | 'WRONG_MASTER_KEY' | 'TOO_MANY' | 'UNKNOWN' | 'UNSURE';

/**
 * Keyed by the backend's error codes, so the strings must match them exactly. A code that is not
 * listed, or no code at all, ends as 'UNKNOWN'. 'Invalid key' is not here because its meaning
 * depends on the try before.
 */
const PROBLEMS = new Map<string | undefined, ResetProblem>([
  ['Settings locked', 'LOCKED'],
  ['Weak password', 'WEAK'],
  ['New password matches old password', 'SAME_AS_OLD'],
  ['Invalid two-factor code', 'WRONG_MASTER_KEY'],
]);

export interface ResetOutcomes {
  onPressCreateNewPasswordSuccess: () => void;
  /** The link has expired since it was opened. */
  onInvalidLink: () => void;
}

/** Sets the new password of the reset that is under way. */
export function useResetPassword({
  onPressCreateNewPasswordSuccess,
  onInvalidLink,
}: ResetOutcomes) {
  const { passwordResetContext } = useSignInReset();
  const [problem, setProblem] = useState<ResetProblem>();
  const { withMutex, isExecuting } = useAsyncMutex();

  async function send(password: string | undefined, masterKey: string | undefined) {
    if (!passwordResetContext) throw new Error('passwordResetContext is null');
    const { key, tfaData } = passwordResetContext;
    // An empty master key counts as none, and `tfa` is then left undefined.
    const tfa = masterKey ? { otp: masterKey, otp_id: tfaData.secret?.id } : undefined;
    const { data } = await resetPassword({
      payload: { key, password, tfa },
      options: requestOptions,
    });
    return data.result === true;
  }

  const submit = (password: string | undefined, masterKey?: string) =>
    withMutex(async () => {
      // How the try before ended, as of the render that made this `submit`. Say the first try ends
      // in `UnknownOutcomeError` and gives 'UNSURE', and the second is refused with 'Invalid key'.
      // The first may have saved the password and used up the link, so the problem stays 'UNSURE'
      // and `onInvalidLink` is not called.
      const mayBeSaved = problem === 'UNSURE';
      setProblem(undefined);
      try {
        // The link works once. So sending it again does no harm, and a refusal then proves nothing.
        const save = () => send(password, masterKey);
        // An answer whose `result` is not exactly true counts as a failure too, and neither the
        // tracking nor the success callback below runs.
        if (!(await sendOnce(save, save))) return setProblem('UNKNOWN');
        void trackingPlan.passwordResetFormSubmitted({});
        onPressCreateNewPasswordSuccess();
      } catch (error) {
        void trackingPlan.passwordResetFormSubmitted({ errorMessage: parseApiError(error) });
        if (error instanceof UnknownOutcomeError) return setProblem('UNSURE');
        const code = getApiErrorCode(error);
        // The link is used up if the last try was heard after all.
        if (code === 'Invalid key' && mayBeSaved) setProblem('UNSURE');
        else if (code === 'Invalid key') onInvalidLink();
        else if (isTooManyRequests(error)) setProblem('TOO_MANY');
        else setProblem(PROBLEMS.get(code) ?? 'UNKNOWN');
      }
    });

  return { submit, problem, isSubmitting: isExecuting };
}
