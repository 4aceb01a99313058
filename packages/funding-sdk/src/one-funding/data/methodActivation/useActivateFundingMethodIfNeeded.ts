/*
 * Requests the activation of a method that needs it, then waits for the method's record to show
 * the outcome. Request and wait share one mutex run, so `isActivatingMethod` covers both. A
 * missing method, or one that needs no activation, gives undefined without a request.
 */
import { useAsyncMutex, useLatestCallback } from '@frontend/hooks';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { FundingSDKMethod } from '../../../core/types';
import { v1Helpers } from '../../../core/utils';
import { useAccountId, withAccountId } from '../account/useAccountId';
import { createZwebMutationOptions } from '../fundingData/createZwebMutationOptions';
import { waitForMethodActivation } from './waitForMethodActivation';

/**
 * 30 tries with 2 s after each make a minute, plus the time of the requests; the wait's own
 * defaults would give 20 s.
 */
const PATIENCE = { maxIterations: 30, msWaitForEach: 2000 };

export function useActivateFundingMethodIfNeeded(sdkMethod: FundingSDKMethod | undefined) {
  const queryClient = useQueryClient();
  const accountId = useAccountId();
  const { withMutex, isExecuting } = useAsyncMutex();
  const { mutateAsync: activate } = useMutation(
    createZwebMutationOptions.activateDepositRequest(queryClient),
  );

  /** Rejects only when the request fails: how the wait ended shows in the method's record. */
  const activateFundingMethodIfNeeded = useLatestCallback(() =>
    withMutex(async () => {
      if (!sdkMethod || !v1Helpers.isMethodNeedsActivation(sdkMethod.models.method))
        return undefined;
      const { asset, name, mode } = sdkMethod;
      // A failed request rejects here, before any waiting starts.
      const answer = await activate({
        query: withAccountId(accountId),
        payload: { asset, method: name },
      });
      // The wait throws on a refusal and when its tries run out; `allSettled` absorbs that, so the
      // caller still gets the answer to the request.
      await Promise.allSettled([
        waitForMethodActivation({ queryClient, asset, methodName: name, mode, ...PATIENCE }),
      ]);
      return answer;
    }),
  );
  return { activateFundingMethodIfNeeded, isActivatingMethod: isExecuting };
}
