import { getZwebRequestConfig, isRefusal, isZwebRequestError } from '@frontend/zweb-request';
import { onlineManager } from '@tanstack/react-query';

/** Before each further try: a connection that broke is mostly back within seconds. */
const PAUSES_MS = [500, 3000];
/** Enough for one more try after a request that ran out of time. */
const PATIENCE_MS = 40_000;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Nobody can say at the moment whether a change was made. */
export class UnknownOutcomeError extends Error {
  override readonly name = 'UnknownOutcomeError';

  constructor(cause: unknown) {
    super('Nobody could say whether the change was made', { cause });
  }
}

/** Tells of each error whether the change may have been made, and can still be followed. */
function followChange() {
  // A device that is offline sends nothing.
  const wasOnline = onlineManager.isOnline();
  const getSession = () => getZwebRequestConfig()?.getCsrfAuthToken?.();
  const session = getSession();
  return (error: unknown): boolean => {
    const isAborted = isZwebRequestError(error) && error.reason === 'aborted';
    // The next customer would ask, or send, for themselves.
    return wasOnline && !isAborted && !isRefusal(error) && getSession() === session;
  };
}

/** For a request that has the effect of one however often it is sent. */
export async function sendUntilAnswered<Answer>(
  send: (attempt: number) => Promise<Answer>,
): Promise<Answer> {
  const mayBeMade = followChange();
  const deadline = Date.now() + PATIENCE_MS;
  for (let attempt = 0; ; attempt += 1) {
    try {
      return await send(attempt);
    } catch (error) {
      const ms = PAUSES_MS[attempt];
      if (ms === undefined || Date.now() + ms > deadline || !mayBeMade(error)) throw error;
      await pause(ms);
      if (!mayBeMade(error)) throw error;
    }
  }
}

/**
 * For a change that must not be sent twice. If its answer is lost, `findOutcome` asks the backend how
 * things stand, and gives what there is now if the change was made. Fails with the request's own error
 * if it wasn't, and with an `UnknownOutcomeError` if the backend can't say, or has no way to be asked.
 */
export async function sendOnce<Answer, Outcome = never>(
  send: () => Promise<Answer>,
  findOutcome?: () => Promise<Outcome | false | undefined>,
): Promise<Answer | Outcome> {
  const mayBeMade = followChange();
  let failure: unknown;
  try {
    return await send();
  } catch (error) {
    if (!mayBeMade(error)) throw error;
    if (!findOutcome) throw new UnknownOutcomeError(error);
    failure = error;
  }
  let isKnown = false;
  for (const ms of [0, ...PAUSES_MS]) {
    await pause(ms);
    if (!mayBeMade(failure)) throw failure;
    try {
      const outcome = await findOutcome();
      if (outcome) return outcome;
      // The backend may still be at work on it, so a single look proves nothing.
      if (isKnown) break;
      isKnown = true;
    } catch {
      // This reading says nothing of the change.
    }
  }
  throw isKnown ? failure : new UnknownOutcomeError(failure);
}
