/*
 * Runs an activation from a screen and keeps its error text. The caller supplies the way to open a
 * session, and the account is then entered with the result.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { useState } from 'react';
import type { Activation, Entry } from './activation';
import { getActivationErrorMessage } from './failures';
import { ActivationError } from './handlers';
import { useEnterAccount } from './useEnterAccount';

export function useActivation(openSession: (activation: Activation) => Promise<Entry>) {
  const { withMutex, isExecuting } = useAsyncMutex();
  const enterAccount = useEnterAccount();
  const [error, setError] = useState<string>();

  async function attempt(activation: Activation) {
    // Clears the last attempt's error, so it isn't shown while a new one runs.
    setError(undefined);
    try {
      // Entering the account is inside the `try` too, so its failure is also shown.
      await enterAccount(await openSession(activation));
    } catch (failure) {
      // An `ActivationError` already carries the customer's text; translating it again would lose
      // that.
      const isWorded = failure instanceof ActivationError;
      setError(isWorded ? failure.message : getActivationErrorMessage(failure));
    }
  }

  return {
    activate: (activation: Activation) => void withMutex(() => attempt(activation)),
    isActivating: isExecuting,
    error,
    setError,
  };
}
