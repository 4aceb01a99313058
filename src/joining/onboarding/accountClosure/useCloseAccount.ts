/*
 * Sends the closure and turns its result into one of four outcomes. REFUSED and UNKNOWN stay on
 * the screen as `failure`; CLOSED and SIGNED_OUT sign the customer out and show a toast.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { hasSessionEnded } from '@frontend/monorepo-auth-native-legacy';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { forgetAccount, useSignOut } from '@frontend/security-mobile';
import { closeAccount } from '@frontend/zweb-internal-handlers';
import { isRefusal } from '@frontend/zweb-request';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { t } from './texts';

const TEXTS = 'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION';

/** A closure ends the session, but so does time: without an answer, it is never called a success. */
async function requestClosure(reasons: string[]) {
  try {
    await closeAccount({ payload: { reasons } });
    return 'CLOSED';
  } catch (error) {
    // Comes before the look at the error, because without a session another try from this screen
    // can't succeed, whatever went wrong.
    if (await hasSessionEnded()) return 'SIGNED_OUT';
    return isRefusal(error) ? 'REFUSED' : 'UNKNOWN';
  }
}

export function useCloseAccount() {
  const { withMutex, isExecuting } = useAsyncMutex();
  const { signOut, isLoggingOut } = useSignOut();
  const accountId = useSelector(accountSettingsSelector)?.account_id;
  const [failure, setFailure] = useState<'REFUSED' | 'UNKNOWN'>();

  async function close(reasons: string[]) {
    // Takes the former error off the screen while the new attempt runs.
    setFailure(undefined);
    const outcome = await requestClosure(reasons);
    if (outcome === 'REFUSED' || outcome === 'UNKNOWN') return setFailure(outcome);
    // Signing out follows CLOSED and SIGNED_OUT alike, but only a confirmed closure also forgets
    // the account on this device.
    signOut();
    // The list of accounts reports its own failures.
    if (outcome === 'CLOSED' && accountId) forgetAccount(accountId).catch(() => undefined);
    ToastService.show({
      tone: outcome === 'CLOSED' ? 'positive' : 'neutral',
      title: t(`${TEXTS}.${outcome}`),
      text: t(`${TEXTS}.${outcome}_BODY`),
    });
  }

  return {
    // Returns nothing, so a press handler needn't deal with a promise.
    close: (reasons: string[]) => void withMutex(() => close(reasons)),
    isClosing: isExecuting || isLoggingOut,
    failure,
  };
}
