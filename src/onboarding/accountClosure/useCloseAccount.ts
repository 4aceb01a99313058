/*
 * Closes the account with the chosen reasons, then signs the customer out and shows a toast. A
 * failure keeps the customer on the screen and is reported as refused or unknown.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { isRefusal } from '@frontend/money-action';
import { useSignOut } from '@frontend/security-mobile';
import { closeAccount, getAccountClosureEligibility } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { t } from './texts';

const TEXTS = 'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION';

export function useCloseAccount() {
  const { withMutex, isExecuting } = useAsyncMutex();
  const { signOut, isLoggingOut } = useSignOut();
  const [failure, setFailure] = useState<'REFUSED' | 'UNKNOWN'>();

  async function close(reasons: string[]) {
    // Clears the message of an earlier attempt before a new one starts.
    setFailure(undefined);
    try {
      await closeAccount({ payload: { reasons } });
    } catch (error) {
      // 'UNKNOWN' covers errors that are no refusal, where the closure may have gone through
      // although its answer was lost. The request below can then reveal the ended session; its own
      // error is swallowed so that `close` does not reject.
      setFailure(isRefusal(error) ? 'REFUSED' : 'UNKNOWN');
      // A closure ends the session, which the app learns from its next request.
      await getAccountClosureEligibility({}).catch(() => undefined);
      // Without this return a failed closure would also sign out and announce success.
      return;
    }
    signOut();
    ToastService.show({
      tone: 'positive',
      title: t(`${TEXTS}.CLOSED`),
      text: t(`${TEXTS}.CLOSED_BODY`),
    });
  }

  return {
    // The promise is dropped, so callers learn the outcome from `failure` and `isClosing`.
    close: (reasons: string[]) => void withMutex(() => close(reasons)),
    isClosing: isExecuting || isLoggingOut,
    failure,
  };
}
