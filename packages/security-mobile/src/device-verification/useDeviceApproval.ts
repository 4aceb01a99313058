import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useEffect, useEffectEvent, useState } from 'react';
import { requestOptions } from '../initiator';
import { checkDeviceApproval } from '../operations';

const POLL_INTERVAL_MS = 2000;
const QUICK_POLL_INTERVAL_MS = 1000;

async function readStatus(token: string) {
  try {
    const { data } = await checkDeviceApproval({ payload: { token }, options: requestOptions });
    return data.result.status;
  } catch {
    return 'unreachable';
  }
}

interface ApprovalOutcomes {
  onApproved: () => void;
  onExpired: () => void;
}

/**
 * Asks until the link in the customer's e-mail has been opened, on whichever device, or has
 * expired. The token stays out of the query cache, whose keys reach reports and storage.
 */
export function useDeviceApproval(token: string | null, outcomes: ApprovalOutcomes) {
  const [status, setStatus] = useState<Awaited<ReturnType<typeof readStatus>>>('pending');
  const onApproved = useEffectEvent(outcomes.onApproved);
  const onExpired = useEffectEvent(outcomes.onExpired);
  const isQuick = useBooleanFlag('increaseDeviceApprovalPooling');
  // A flag that arrives late must not start the watch again: it would tell an outcome twice.
  const getInterval = useEffectEvent(() => (isQuick ? QUICK_POLL_INTERVAL_MS : POLL_INTERVAL_MS));

  useEffect(() => {
    if (!token) return;
    let isWatching = true;
    const poll = async () => {
      const next = await readStatus(token);
      if (!isWatching) return;
      setStatus(next);
      if (next === 'approved') onApproved();
      else if (next === 'expired') onExpired();
      else timer = setTimeout(poll, getInterval());
    };
    let timer = setTimeout(poll, getInterval());
    return () => {
      isWatching = false;
      clearTimeout(timer);
    };
  }, [token]);

  return status;
}
