import {
  getZwebRequestConfig,
  isRefusal,
  isZwebRequestError,
  mayBeRepeat,
} from '@frontend/zweb-request';
import { onlineManager } from '@tanstack/react-query';

/** For all looks at what came of it. The request itself ends after half a minute of silence. */
const PATIENCE_MS = 10_000;
/** Before each look at what came of it: a connection that broke is mostly back within seconds. */
const PAUSES_MS = [0, 1000, 3000];
/** The copies that are read may lag for as long, and a single look proves nothing. */
const LAG_MS = 3000;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Nobody can say at the moment whether a change was made. */
export class UnknownOutcomeError extends Error {
  override readonly name = 'UnknownOutcomeError';

  constructor(cause?: unknown) {
    super('Nobody could say whether the change was made', { cause });
  }
}

/** What was to be changed is there no more: another device or tab has removed it. */
export class GoneError extends Error {
  override readonly name = 'GoneError';
}

type FindOutcome<Outcome> = () => Promise<Outcome | false | undefined>;

export const getSession = () => getZwebRequestConfig()?.getCsrfAuthToken?.();

/** After a request that failed with `error`. */
async function lookUp<Outcome>(
  findOutcome: FindOutcome<Outcome>,
  session: ReturnType<typeof getSession>,
  error: unknown,
  seemsUnsent: boolean,
): Promise<Outcome> {
  let misses = 0;
  for (const ms of PAUSES_MS) {
    await pause(ms);
    // The next customer would ask for themselves.
    if (getSession() !== session) throw error;
    try {
      const outcome = await findOutcome();
      if (outcome) return outcome;
      misses += 1;
    } catch {
      if (seemsUnsent && misses === 0) throw error;
      // This reading says nothing of the change.
      continue;
    }
    if (misses > 1 && ms >= LAG_MS) throw error;
  }
  throw new UnknownOutcomeError(error);
}

/**
 * Sends a change, once. If its answer is lost, `findOutcome` asks the backend how things stand, and
 * gives what there is now if the change was made; where sending it again does no harm, it may be that.
 * Fails with the request's own error if it wasn't made, and with an `UnknownOutcomeError` if the backend
 * can't say in time, or has no way to be asked. `send` may wait for the customer for as long as they take.
 */
export async function sendOnce<Answer, Outcome = never>(
  send: () => Promise<Answer>,
  findOutcome?: FindOutcome<Outcome>,
): Promise<Answer | Outcome> {
  const wasOnline = onlineManager.isOnline();
  const session = getSession();
  try {
    return await send();
  } catch (error) {
    const isAborted = isZwebRequestError(error) && error.reason === 'aborted';
    const isRefused = isRefusal(error) && !(findOutcome && mayBeRepeat(error));
    const isFinal = isRefused || error instanceof GoneError;
    if (isAborted || isFinal) throw error;
    // A device that is offline sends nothing, and fails at once. But the app may only think that it is.
    const hasTimedOut = isZwebRequestError(error) && error.reason === 'timeout';
    const seemsUnsent = !wasOnline && !hasTimedOut;
    const unknown = new UnknownOutcomeError(error);
    if (!findOutcome) throw seemsUnsent ? error : unknown;
    const timeIsUp = pause(PATIENCE_MS).then(() => Promise.reject(unknown));
    return Promise.race([lookUp(findOutcome, session, error, seemsUnsent), timeIsUp]);
  }
}

/** Changes what may be gone by now: after a refusal, `isGone` asks the backend for it. */
export async function unlessGone<Answer>(
  send: () => Promise<Answer>,
  isGone: () => Promise<boolean>,
): Promise<Answer> {
  try {
    return await send();
  } catch (error) {
    if (!isRefusal(error) || !(await isGone().catch(() => false))) throw error;
    throw new GoneError('What was to be changed is gone', { cause: error });
  }
}

/**
 * What is gone already counts as removed: another device has done it, or an earlier try of which nobody
 * could say how it ended.
 */
export const removeOnce = (send: () => Promise<unknown>, isGone: () => Promise<boolean>) =>
  sendOnce(
    () =>
      unlessGone(send, isGone).catch((error) => {
        if (!(error instanceof GoneError)) throw error;
      }),
    isGone,
  );
