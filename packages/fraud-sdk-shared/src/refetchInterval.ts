import { backendNow } from '@frontend/zweb-request';

export const MS_IN_SECS = 1000;
export const TWENTY_SIX_MINUTES = 1560;

const RENEW_AHEAD_SECONDS = 120;

/** In milliseconds, until `preempt` seconds before the expiry; negative once that has passed. */
export function getRefetchDelay({
  expiryUnixTs,
  preempt = 0,
}: {
  expiryUnixTs?: number;
  preempt?: number;
}): number {
  if (!expiryUnixTs) return TWENTY_SIX_MINUTES * MS_IN_SECS;
  const now = Math.round(backendNow() / MS_IN_SECS);
  return Math.round((expiryUnixTs - now - preempt) * MS_IN_SECS);
}

interface Expiring {
  expires: number | undefined;
}

interface SessionQuery {
  state?: { data?: { data?: { result?: Partial<Expiring> } } };
}

/** Takes the session record, or the query that holds it. */
export const refetchInterval = (source?: Expiring | SessionQuery): number =>
  getRefetchDelay({
    expiryUnixTs:
      source && 'expires' in source ? source.expires : source?.state?.data?.data?.result?.expires,
    preempt: RENEW_AHEAD_SECONDS,
  });
