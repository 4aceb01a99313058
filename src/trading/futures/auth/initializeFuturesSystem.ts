import { createGetFuturesAccountInfoQueryOptions } from '@frontend/futures-handlers';
import { getAccountMark } from '@frontend/monorepo-auth-native-legacy';
import { canMakeAuthenticatedRequests$ } from '@frontend/trade-foundation';
import { queryClient } from '../../../base/queryClient';
import { futuresStore$, setFuturesError } from '../../../markets/futures';
import { loadFuturesLists } from '../instruments/loadFuturesInstruments';
import { FuturesLogContext, getFuturesLogger } from '../logger';
import { loadFuturesPositions } from '../positions/loadFuturesPositions';
import { readFuturesToken } from './futuresApiService';
import { getErrorReason } from './getErrorReason';
import { loadFuturesAccount } from './loadAccount';
import { openFuturesSession, tryTwice } from './session';

const logger = getFuturesLogger(FuturesLogContext.AUTH);

const accountInfo = createGetFuturesAccountInfoQueryOptions();

/** Home asks for it too, perhaps before this code is loaded. */
const askForAccount = () =>
  tryTwice(() => queryClient.fetchQuery({ ...accountInfo, retry: false, networkMode: 'always' }));

/** Whether the customer has an account there. */
async function signIn(asked: ReturnType<typeof askForAccount>): Promise<boolean> {
  const { data } = await asked;
  if (!data.result.has_account) return false;
  if (!futuresStore$.isSignedIn.peek()) {
    // There is one already while the customer is accepting the terms.
    if (!readFuturesToken()) await tryTwice(openFuturesSession);
    futuresStore$.isSignedIn.set(true);
  }
  await tryTwice(() => Promise.all([loadFuturesAccount(), loadFuturesPositions()]));
  return true;
}

/** Finds out what futures mean to whoever is here, and signs a futures customer in at the venue. */
export async function initializeFuturesSystem(): Promise<void> {
  const account = getAccountMark();
  // Asked beside the lists: a screen that wants to know too would else ask before they are there.
  const asked = canMakeAuthenticatedRequests$.peek() ? askForAccount() : undefined;
  // A failure counts only below.
  asked?.catch(() => {});
  await loadFuturesLists();
  if (account !== getAccountMark()) return;
  try {
    if (canMakeAuthenticatedRequests$.peek()) {
      const hasAccount = await signIn(asked ?? askForAccount());
      // A session that has ended again meanwhile has left a new error.
      const isOver = hasAccount && !futuresStore$.isSignedIn.peek();
      if (account === getAccountMark() && !isOver) setFuturesError('session', undefined);
    }
  } catch (error) {
    if (account !== getAccountMark()) return;
    logger.error('The futures account could not be opened', error);
    setFuturesError('session', getErrorReason(error));
  }
  if (account === getAccountMark()) futuresStore$.isReady.set(true);
}
