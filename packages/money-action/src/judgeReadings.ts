import type { Failed, Reading, Succeeded } from './types';

/** What has left no trace for as long never arrived. Until then, a copy may lag. */
const MISSING_MS = 4000;

interface Sent {
  wasAccepted: boolean;
  pollIntervalMs: number;
  /** Of what may have been a mere copy of the request. */
  refusal?: unknown;
  isHalfway?: (error: unknown) => boolean;
}

const hasNoTrace = ({ status }: { status: string }) => status === 'missing' || status === 'notMade';

/** Whether one more reading without a trace proves that the action never arrived. */
export const isNextDecisive = <Result, Reference>(
  readings: readonly Reading<Result, Reference>[],
  { wasAccepted, pollIntervalMs }: Sent,
): boolean => !wasAccepted && readings.filter(hasNoTrace).length * pollIntervalMs >= MISSING_MS;

/** How an action has ended, by all that was read of it since it was sent; nothing while that is open. */
export function judgeReadings<Result, Reference>(
  readings: readonly Reading<Result, Reference>[],
  sent: Sent,
): Succeeded<Result> | Failed | undefined {
  const last = readings.at(-1);
  if (!last || last.status === 'pending') return undefined;
  if (last.status === 'succeeded') return last;
  if (hasNoTrace(last) && !isNextDecisive(readings.slice(0, -1), sent)) return undefined;
  if (last.status === 'missing') {
    return sent.refusal === undefined ? undefined : { status: 'failed', error: sent.refusal };
  }
  const error = sent.isHalfway?.(last.error) ? last.error : (sent.refusal ?? last.error);
  return { status: 'failed', error };
}
