/*
 * Opens an identity check with the backend, runs it, and routes by its outcome. A completed check
 * leads to the wait for a verdict and a failed one to the failure screen, while a breakdown stays
 * here as hasBrokenDown.
 */
import { useAsyncMutex, useIsMounted } from '@frontend/hooks';
import { runInquiry } from '@frontend/identity-check';
import { getLogger } from '@frontend/logger';
import { useState } from 'react';
import { requestOptions } from '../initiator';
import { createDeviceTrustProcess } from '../operations';

export async function getPersonaInquiryId(uboId?: string): Promise<string> {
  const { data } = await createDeviceTrustProcess({
    payload: { type: 'persona', ubo_id: uboId },
    options: requestOptions,
  });
  // An answer without an inquiry id counts as a failure, so callers get a usable id or an
  // exception.
  if (!data.result.inquiry_id) throw new Error('No identity check was opened');
  return data.result.inquiry_id;
}

/**
 * Returning undefined lets the catch in start end in a missing inquiryId, which becomes the
 * outcome 'error'.
 */
function logFailure(error: unknown): undefined {
  getLogger('useIdentityCheck').error('The identity check could not be opened', { error });
}

export interface IdentityCheckRoutes {
  navigateToVerifyDeviceValidation: () => void;
  /** With the owner who took the check, for another try. */
  navigateToVerifyDevicePersonaFailure: (uboId?: string) => void;
}

/** A customer who leaves the check stays where they were, and is told nothing. */
export function useIdentityCheck(routes: IdentityCheckRoutes) {
  const { withMutex, isExecuting } = useAsyncMutex();
  const isMounted = useIsMounted();
  const [hasBrokenDown, setHasBrokenDown] = useState(false);

  const start = (uboId?: string) =>
    withMutex(async () => {
      setHasBrokenDown(false);
      const inquiryId = await getPersonaInquiryId(uboId).catch(logFailure);
      // The screen may go during either await, so both are followed by this check; otherwise a
      // check could open, or a route be taken, after the customer left.
      if (!isMounted()) return;
      const outcome = inquiryId ? (await runInquiry({ inquiryId })).type : 'error';
      if (!isMounted()) return;
      if (outcome === 'completed') routes.navigateToVerifyDeviceValidation();
      else if (outcome === 'failed') routes.navigateToVerifyDevicePersonaFailure(uboId);
      else setHasBrokenDown(outcome === 'error');
    });

  return { start, isRunning: isExecuting, hasBrokenDown };
}
