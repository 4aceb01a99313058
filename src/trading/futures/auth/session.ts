import { setFuturesSession } from '@frontend/futures-handlers';
import { getAccountMark, onAccountChange } from '@frontend/monorepo-auth-native-legacy';
import { futuresWebSocketService } from '@frontend/monorepo-websocket-legacy';
import { getFuturesApiSession } from '@frontend/zweb-internal-handlers';
import { isZwebRequestError } from '@frontend/zweb-request';
import { delay, futuresStore$, setFuturesError } from '../../../markets/futures';

import { FuturesLogContext, getFuturesLogger } from '../logger';
import { FUTURES_RESTRICTED_ERROR, RETRY_DELAY } from './constants';
import { futuresApiService, readFuturesToken } from './futuresApiService';
import { getErrorReason } from './getErrorReason';
import { isErrorFalsySession, isSessionBlocked } from './sessionErrors';

const logger = getFuturesLogger(FuturesLogContext.AUTH);

/** For a step that may only have met a bad moment. */
export async function tryTwice<Result>(step: () => Promise<Result>): Promise<Result> {
  const account = getAccountMark();
  try {
    return await step();
  } catch (error) {
    const isFinal = error instanceof Error && error.message === FUTURES_RESTRICTED_ERROR;
    await delay(isFinal ? 0 : RETRY_DELAY);
    if (isFinal || account !== getAccountMark()) throw error;
    return step();
  }
}

async function signInAtVenue(): Promise<void> {
  const account = getAccountMark();
  const answer = await getFuturesApiSession().catch((error) => {
    if (isZwebRequestError(error) && error.response?.status === 401) {
      throw new Error(FUTURES_RESTRICTED_ERROR);
    }
    return undefined;
  });
  const grant = answer?.data.result;
  if (!grant) throw new Error('Invalid session');
  if (account !== getAccountMark()) throw new Error('Another customer is here by now');
  await futuresApiService.sso(grant);
}

let opening: Promise<void> | undefined;

/**
 * Signs in at the venue with what the internal API vouches for. Whoever asks meanwhile shares that
 * session: a second one would end the first, and what is being done with it.
 */
export function openFuturesSession(): Promise<void> {
  if (opening) return opening;
  const current = signInAtVenue().finally(() => {
    // By now another customer may have one of their own.
    if (opening === current) opening = undefined;
  });
  opening = current;
  return current;
}

/** Never fails: whatever the venue says, the app is signed out there. */
export async function signOutOfFutures(): Promise<void> {
  futuresStore$.isSignedIn.set(false);
  try {
    await futuresApiService.signOut();
  } catch (error) {
    logger.error('The futures session could not be closed', error);
  }
}

let renewal: Promise<boolean> | undefined;

async function renew(hasEnded: boolean): Promise<boolean> {
  const account = getAccountMark();
  try {
    await tryTwice(openFuturesSession);
    return true;
  } catch (error) {
    if (account !== getAccountMark()) return false;
    logger.error('The futures session could not be renewed', error);
    // One that is renewed ahead of its end goes on until then.
    if (hasEnded) giveUp(getErrorReason(error));
    return false;
  }
}

/** Calls that fail together share one renewal. A session that the venue has blocked stays so. */
export async function renewFuturesSession(error?: Error): Promise<boolean> {
  if (error && isSessionBlocked(error)) {
    giveUp();
    return false;
  }
  if (renewal) return renewal;
  const current = renew(error !== undefined);
  renewal = current;
  const isRenewed = await current;
  // By now another customer may have one of their own.
  if (renewal === current) renewal = undefined;
  return isRenewed;
}

/** After a reason that may pass, `runFutures` tries again by itself. */
function giveUp(reason = 'Session:Session expired'): void {
  setFuturesError('session', reason);
  void signOutOfFutures();
}

setFuturesSession({
  getAccount: getAccountMark,
  readToken: readFuturesToken,
  isEnded: isErrorFalsySession,
  renew: renewFuturesSession,
  giveUp: () => giveUp(),
});

onAccountChange(() => {
  renewal = undefined;
  opening = undefined;
  if (!readFuturesToken()) return;
  void futuresApiService.signOut().catch(() => undefined);
  // What the venue knows of the connection belongs to the customer who leaves.
  futuresWebSocketService.restart();
});
