import {
  type Answers,
  getKycFlow,
  type KycFlow,
  resetKycFlow,
  submitKycFlow,
} from '@frontend/kyc-flows';
import { isZwebRequestError } from '@frontend/zweb-request';
import { type EventObject, fromCallback } from 'xstate';

export async function fetchFlow({ flowName, reset }: { flowName: string; reset?: boolean }) {
  const { data } = await (reset ? resetKycFlow : getKycFlow)({ path: { id: flowName } });
  return data.result;
}

/** The entries that name a refused answer. */
export const getRejections = (error: unknown) =>
  (isZwebRequestError(error) && error.zwebErrors?.filter(({ field }) => field)) || [];

export interface Submission {
  flow: KycFlow;
  /** Without answers, the flow is started over. */
  answers?: Answers;
  /** The last try ended without word of whether it had arrived. */
  isRepeated: boolean;
}

async function fetchIfMovedOn({ name, title, status }: KycFlow) {
  const fresh = await fetchFlow({ flowName: name });
  return fresh.title !== title || fresh.status !== status ? fresh : undefined;
}

/**
 * A submission answers whichever step the flow stands at. Sent again after a lost answer, it would
 * accept a next step that the customer has not seen, so the flow is read first.
 */
export async function sendStep({ flow, answers, isRepeated }: Submission): Promise<KycFlow> {
  if (!answers) return fetchFlow({ flowName: flow.name, reset: true });
  const movedOn = isRepeated && (await fetchIfMovedOn(flow));
  if (movedOn) return movedOn;
  try {
    return (await submitKycFlow({ path: { id: flow.name }, payload: answers })).data.result;
  } catch (error) {
    const fresh = await fetchIfMovedOn(flow).catch(() => undefined);
    if (fresh) return fresh;
    throw error;
  }
}

/** Reads the flow again and again while the server works on it. A failed read waits for the next. */
export const watchFlow = fromCallback<EventObject, { flowName: string; periodMs?: number }>(
  ({ input: { flowName, periodMs }, sendBack }) => {
    if (periodMs === undefined) return undefined;
    let isStopped = false;
    let timer = setTimeout(read, periodMs);
    async function read() {
      const flow = await fetchFlow({ flowName }).catch(() => undefined);
      if (flow && !isStopped) sendBack({ type: 'Flow Updated', flow });
      if (!isStopped) timer = setTimeout(read, periodMs);
    }
    return () => {
      isStopped = true;
      clearTimeout(timer);
    };
  },
);
