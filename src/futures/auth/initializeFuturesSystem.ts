/*
 * Loads the public market data, then signs a futures customer in at the venue and loads what
 * belongs to the account, and finally marks the futures store as ready. The account is noted at
 * the start and compared after the waits, so that a run begun for one customer doesn't report its
 * outcome for the next.
 */
import { getFuturesAccountInfo } from '@frontend/futures-handlers';
import { getAccountMark } from '@frontend/monorepo-auth-native-legacy';
import { canMakeAuthenticatedRequests$ } from '@frontend/trade-foundation';
import { fetchFuturesBalances } from '../balances/fetchFuturesBalances';
import { loadFuturesInstruments, loadFuturesTickers } from '../instruments/loadFuturesInstruments';
import { FuturesLogContext, getFuturesLogger } from '../logger';
import { loadFuturesPositions } from '../positions/loadFuturesPositions';
import { futuresStore$, setFuturesError } from './futuresStore';
import { getErrorReason } from './getErrorReason';
import { loadFuturesAccountDetails, loadFuturesDocuments } from './loadAccount';
import { openFuturesSession, tryTwice } from './session';

const logger = getFuturesLogger(FuturesLogContext.AUTH);

async function signIn(): Promise<void> {
  const { data } = await tryTwice(() => getFuturesAccountInfo());
  // Someone without a futures account is no error: the system still becomes ready, just not signed
  // in.
  if (!data.result.has_account) return;
  // A repeated run keeps the open session and only loads the data again.
  if (!futuresStore$.isSignedIn.peek()) {
    await tryTwice(openFuturesSession);
    futuresStore$.isSignedIn.set(true);
  }
  await Promise.all([
    loadFuturesAccountDetails(),
    loadFuturesDocuments(),
    loadFuturesInstruments(),
    fetchFuturesBalances(),
    loadFuturesPositions(),
  ]);
}

/** Finds out what futures mean to whoever is here, and signs a futures customer in at the venue. */
export async function initializeFuturesSystem(): Promise<void> {
  const account = getAccountMark();
  setFuturesError('session', undefined);
  // Outside the `try`: if this rejects, so does the whole call, and the store isn't marked ready.
  await Promise.all([loadFuturesInstruments(true), loadFuturesTickers()]);
  if (account !== getAccountMark()) return;
  try {
    if (canMakeAuthenticatedRequests$.peek()) await signIn();
  } catch (error) {
    if (account !== getAccountMark()) return;
    logger.error('The futures account could not be opened', error);
    setFuturesError('session', getErrorReason(error));
  }
  // Also reached after a failed sign-in, so ready means that the attempt is over. Whether it
  // succeeded is told by the session error.
  if (account === getAccountMark()) futuresStore$.isReady.set(true);
}
