/*
 * Writes a balances answer into the futures store, whether it comes from the request made here or
 * from the socket feed. The fetch wraps its request in the loading flag, and leaves in the error
 * flag whether it got through.
 */
import {
  type FuturesBalancesAnswer,
  getFuturesBalances,
  isAbandoned,
} from '@frontend/futures-handlers';
import {
  calculateOverviewDataFromRest,
  FLEX_FUTURES_ACCOUNT,
  futuresStore$,
  setAssetBalances,
  setAvailableMargin,
  setBalance,
  setBalancesLoading,
  setError,
  setOverview,
} from '../../../markets/futures';

import { FuturesLogContext, getFuturesLogger } from '../logger';

const logger = getFuturesLogger(FuturesLogContext.BALANCES);

/** Also what the socket tells, which has the same form. */
export function takeFuturesBalances({ accounts, assets = [], flexAccount }: FuturesBalancesAnswer) {
  const balance = accounts?.[FLEX_FUTURES_ACCOUNT];
  // Without this account in the answer, the balance stored before stays as it was. Missing assets,
  // however, empty their list.
  if (balance) setBalance({ ...balance, isStale: false });
  setAssetBalances(assets);
  if (!flexAccount) return;
  setOverview(calculateOverviewDataFromRest(flexAccount));
  setAvailableMargin(flexAccount.availableMargin || 0);
}

export async function fetchFuturesBalances(): Promise<void> {
  setBalancesLoading(true);
  try {
    const enabled = futuresStore$.isSignedIn.peek();
    const { data } = await getFuturesBalances({ options: { enabled } });
    takeFuturesBalances(data);
    setError(false);
  } catch (error) {
    // An abandoned request leaves the error flag as it was; `finally` still ends the loading
    // state.
    if (isAbandoned(error)) return;
    logger.error('Failed to fetch futures balances', error);
    setError(true);
  } finally {
    setBalancesLoading(false);
  }
}
