import { useAsyncMutex } from '@frontend/hooks';
import { useState } from 'react';
import type { FundingSDKMethod } from '../../../core/types';
import { v1Helpers } from '../../../core/utils';
import { useInvalidateFundingSDK } from '../fundingData/useInvalidateFundingSDK';
import { useActivateFundingMethodIfNeeded } from './useActivateFundingMethodIfNeeded';
import { ACTIVATION_REJECTED } from './waitForMethodActivation';

export type ActivationStage = 'active' | 'due' | 'running' | 'pending' | 'rejected';

/** How far the method's activation has come, by its own record, and the way to ask for it. */
export function useMethodActivation(
  method: FundingSDKMethod | undefined,
  onFailure: (error: unknown) => void,
) {
  const invalidate = useInvalidateFundingSDK();
  const { activateFundingMethodIfNeeded } = useActivateFundingMethodIfNeeded(method);
  const { withMutex, isExecuting } = useAsyncMutex();
  const [hasFailed, setHasFailed] = useState(false);

  const activate = () =>
    withMutex(async () => {
      setHasFailed(false);
      await activateFundingMethodIfNeeded().catch((error) => {
        onFailure(error);
        setHasFailed(true);
      });
      // The wait refreshes only the older API's list.
      await Promise.all([invalidate('METHODS'), invalidate('ADDRESSES')]);
    });

  const record = method?.models.method;
  const isActive = record !== undefined && !v1Helpers.isMethodNeedsActivation(record);
  const status = record?.activation_status;
  const atRest = status === 'pending' || status === ACTIVATION_REJECTED ? status : 'due';
  const underWay = isExecuting ? 'running' : atRest;
  const stage: ActivationStage = isActive ? 'active' : underWay;
  // After a lost answer the record may say that the request has arrived after all.
  return { stage, activate, hasFailed: hasFailed && stage === 'due' };
}
