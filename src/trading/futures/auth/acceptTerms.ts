/*
 * Opens a futures account in steps: a session at the venue, the activation of transfers, then the
 * loading of the account. Progress and failures go to the shared futures store, which other code
 * reads.
 */
import { getFuturesAccountInfoCacheKeys } from '@frontend/futures-handlers';
import { getAccountMark } from '@frontend/monorepo-auth-native-legacy';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { queryClient } from '../../../base/queryClient';
import { futuresStore$, setFuturesError, setLoading } from '../../../markets/futures';
import { FUTURES_RESTRICTED_ERROR } from './constants';
import { futuresApiService } from './futuresApiService';
import { getErrorReason } from './getErrorReason';
import { loadFuturesAccount } from './loadAccount';
import { openFuturesSession, signOutOfFutures } from './session';

async function accept(): Promise<void> {
  await openFuturesSession();
  // The original error is replaced, so callers see this one text whatever went wrong.
  await futuresApiService.activateVorlanTransfers().catch(() => {
    throw new Error('Activate Vorlan Transfers failed');
  });
  // Set only after both steps above have succeeded, and before the account is loaded.
  futuresStore$.isSignedIn.set(true);
  setFuturesError('session', undefined);
  void invalidateOperations(queryClient, [getFuturesAccountInfoCacheKeys()]);
  await loadFuturesAccount();
}

/** Opens the customer's futures account. Never rejects: a failure goes to `onError` and the store. */
export async function acceptFuturesTermsAndConditions(
  onError?: (message: string) => void,
): Promise<void> {
  // Taken before the first await, so that a failure can be matched to the customer who started
  // this.
  const account = getAccountMark();
  setLoading('acceptingTerms', true);
  setFuturesError('tos', undefined);
  try {
    await accept();
  } catch (error) {
    // What failed belongs to a customer who has left.
    if (account !== getAccountMark()) return;
    const message = getErrorReason(error);
    onError?.(message);
    // A restriction is kept in the store as the `tos` error; any other failure signs the customer
    // out of futures.
    if (message === FUTURES_RESTRICTED_ERROR) setFuturesError('tos', message);
    else await signOutOfFutures();
  } finally {
    setLoading('acceptingTerms', false);
  }
}
